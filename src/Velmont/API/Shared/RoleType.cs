namespace Velmont.Wrenfold.Shared.Account;

/// <summary>What an account is allowed to be.</summary>
public enum RoleType
{
    None = 0,
    Student = 1,
    Teacher = 2,
    Staff = 3,
    Admin = 5,
}
