using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The cloth and the basket in the middle of a picnic.</summary>
public sealed class PicnicCloth(Scope scope) : Physical(scope)
{
    public override object PrefabKey => "Models/Toys/Picnic";
}
