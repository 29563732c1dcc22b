using Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicGrid;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>A cell of the board in which tiles pop up.</summary>
public sealed class PhonicGrid(Scope scope) : Physical2D(scope)
{
    private PhonicGridLayout _layout = null!;

    /// <summary>Whether there is a tile in the cell.</summary>
    public bool Occupy { get; set; }

    /// <summary>The cell's rectangle. Not used at present.</summary>
    public UiRect RectTransform => _layout.PhonicGridRectTransform;

    public override object PrefabKey => Templates.PhonicGrid;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PhonicGridLayout(SceneObject);
    }
}
