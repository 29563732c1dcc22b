using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Activities.Fishing.UIs.FishingHUD;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Fishing;

/// <summary>Shows one fish for each pelican that got the right fish at the first try.</summary>
public sealed class FishingHUD(FishingActivity activity) : Physical(activity)
{
    private readonly List<SceneObject> _fishIcons = [];
    private FishingHUDLayout _layout = null!;
    private SceneObject _fishIconMaster = null!;

    public override object PrefabKey => activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    public int Score
    {
        get => _fishIcons.Count;
        set
        {
            while (Score < value)
                AddIcon();
            while (Score > value && value >= 0)
            {
                _fishIcons[^1].Destroy();
                _fishIcons.RemoveAt(Score - 1);
            }
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new FishingHUDLayout(SceneObject);

        // The overlay of the tutorial, which already exists, has to cover this.
        Transform.MoveToFirst();
        _fishIconMaster = _layout.FishIcon;
        _fishIconMaster.Active = false;
        Score = 0;
    }

    private void AddIcon()
    {
        var icon = _fishIconMaster.Clone();
        icon.Transform.SetParent(_layout.FishAccumulation.Transform, keepWorld: false);
        icon.Transform.LocalPosition = Vector3.Zero;
        icon.Active = true;
        _fishIcons.Add(icon);
    }
}
