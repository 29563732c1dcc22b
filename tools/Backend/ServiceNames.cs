namespace Backend;

/// <summary>The names of both editions' services in their addresses and in the stored accounts.</summary>
internal static class ServiceNames
{
    public const string World = "world";
    public const string Classroom = "classroom";
}
