using Tech.Engine;

namespace Client.Activities.Firework.Physicals;

/// <summary>The night around the show: moon and stars, far hills, the tower, and a string of lamps.</summary>
public sealed class FireworkStage(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.Firework.Physicals.Stage;
}
