namespace Velmont.Wrenfold.Shared.World;

/// <summary>The status of a child's account; any other number means an ordinary account. Schools manage the accounts with one of these.</summary>
public enum WorldFeatureLevel
{
    Managed = 2,
    ManagedExpired = 3,
    Deleted = 4,
}
