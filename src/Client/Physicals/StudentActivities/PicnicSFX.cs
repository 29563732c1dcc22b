using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>An empty object in the hand of the first student at a picnic, intended for sounds. It has none at present.</summary>
public sealed class PicnicSFX(Scope scope) : StudentToy(scope)
{
    public override object? PrefabKey => null;
}
