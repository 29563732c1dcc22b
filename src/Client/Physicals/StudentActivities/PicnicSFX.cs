using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The invisible toy of the first student at a picnic, which only plays sounds.</summary>
public sealed class PicnicSFX(Scope scope) : StudentToy(scope)
{
    public override object? PrefabKey => null;
}
