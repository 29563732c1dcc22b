using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The cloth and basket in the centre of a picnic.</summary>
public sealed class PicnicCloth(Scope scope) : Physical(scope)
{
    public override object PrefabKey => "Models/Toys/Picnic";
}
