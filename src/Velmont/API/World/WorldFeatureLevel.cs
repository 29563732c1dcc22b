namespace Velmont.Wrenfold.Shared.World;

/// <summary>The status of a child's account that a school manages; any other number means an ordinary account.</summary>
public enum WorldFeatureLevel
{
    Managed = 2,
    ManagedExpired = 3,
    Deleted = 4,
}
