namespace Tech.Pellora;

/// <summary>The services of the backend.</summary>
public enum Endpoint
{
    None = 0,
    VelmontClassroom = 1,
    VelmontWorld = 2,
    VelmontAuth = 3,
    VelmontAccounts = 4,
    VelmontAdmin = 5,
    VelmontReports = 6,
}
