namespace Velmont.Wrenfold.Shared.Account;

/// <summary>The role of an account.</summary>
public enum RoleType
{
    None = 0,
    Student = 1,
    Teacher = 2,
    Staff = 3,
    Admin = 5,
}
