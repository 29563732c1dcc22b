using Tech.Engine;

namespace Client.Screens.GenderSelect;

/// <summary>Where a new child chooses its figure. The intro doesn't lead here yet.</summary>
public sealed class GenderSelectScreen : Screen
{
    protected override void CreatePhysicals()
    {
    }
}
