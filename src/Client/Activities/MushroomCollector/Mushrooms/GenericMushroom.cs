namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The plain mushroom.</summary>
public sealed class GenericMushroom(MushroomActivity activity) : Mushroom(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.MushroomGeneric;
}
