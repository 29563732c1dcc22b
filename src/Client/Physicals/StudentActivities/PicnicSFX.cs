using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>What the first child of a picnic has in its hand: nothing that can be seen.</summary>
public sealed class PicnicSFX(Scope scope) : StudentToy(scope)
{
    public override object? PrefabKey => null;
}
