namespace Velmont.Wrenfold.Shared.World;

/// <summary>The standing of a child's account; any other number is an ordinary one.</summary>
public enum WorldFeatureLevel
{
    Managed = 2,
    ManagedExpired = 3,
    Deleted = 4,
}
