import { WEB_DOMAIN } from '../web-domain';

const PASSWORD_RESET_ADDRESS = `https://${WEB_DOMAIN}/reset-password/`;

export const PASSWORD_TEXTS = {
  'bv.ForgotPasswordPage': {
    header: { title: 'Forgot Password' },
    content: {
      mainScreen: {
        title: 'Don’t worry, it happens to the best of us',
        subTitle: 'Enter the email associated with your account.\nWe’ll send you an email with a password reset link.',
        badFormat: 'The email address is bad formatted',
        email: 'E-mail',
        button: 'Reset Password',
        error: 'There was an error. Please try again!',
      },
      instructions: {
        title: 'Password Reset Instructions Sent',
        subtitle1:
          'We have emailed you instructions for setting up your password, if an account exists with the email you entered. You should receive them shortly.\n\nIf you don’t receive an email, please make sure the email was correctly introduced. Also check your Spam folder.',
      },
      facebookText: {
        boldText: 'You used to login with your Facebook account, ',
        normalText:
          'and hence you don’t have a password associated with your email address.\n\nYou can return to the app and authenticate using your Facebook account. Alternatively you can also set-up a password for this email by clicking the link below: \n',
        link: PASSWORD_RESET_ADDRESS,
        linkSubtitle:
          '\n(If clicking the link above doesn’t work, please copy and paste the link in a new browser window instead)\n',
        linkSubtitle2:
          'If you choose to generate a pass, you will still be able to use your Facebook account to login alongside the traditional login methods (using email and password).',
        finalText: '\n\nWe love you,\n\nThe Brenvik Team',
      },
      changePasswordScreen: {
        title: 'Change Password',
        subtitle: 'In order to protect your account make sure your password:',
        step1: 'password must be between 4 and 128 characters',
        step2: 'does not match or contain your username (e.g don’t use ’username123’)',
        newPassword: 'New Password',
        confirmPassword: 'Re-enter your New Password',
        button: 'Change Password',
        invalidLink: 'Token is either invalid or expired, please try again!',
      },
      successScreen: {
        title: 'You Successfully Changed\nYour Password',
        subtitle: 'Login into your app to discover and save ideas.',
        openApp: 'Open the app',
      },
    },
    matchErrors: {
      passwordLength: 'Password must be at least 4 characters long.',
      passwordMatch: "Passwords don't match",
    },
  },
  'bv.ChangePasswordInAppPage': {
    title: 'Change Password',
    newPassword: 'New password',
    confirmPassword: 'Confirm new password',
    buttonText: 'Change Password',
    differentPasswordsError: 'Password must be the same.',
    smallPasswordError: 'Password must be between 4 and 128 characters long.',
    defaultError: 'Something went wrong. Please try again.',
    successText: 'Password changed',
    show: 'Show passwords',
    hide: 'Hide passwords',
  },
};
