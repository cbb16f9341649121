namespace VantorGames.HarnockAndZindle.AccountModel;

public enum EmailValidationState { NewMailNotValidated = -1, NotValidated = 0, Validated = 1 }

public enum ValidationState { NotValidated = -1, Default = 0, Validated = 1, ConnectedNoMail = 2, Temporary = 3 }
