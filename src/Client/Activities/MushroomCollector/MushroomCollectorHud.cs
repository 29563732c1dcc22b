using System.Collections.Generic;
using Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;

namespace Client.Activities.MushroomCollector;

/// <summary>The names and points of the three collectors.</summary>
public sealed class MushroomCollectorHud : Physical
{
    private readonly MushroomActivity _activity;
    private readonly List<StudentScoreHud> _scoreElements = [];
    private MushroomCollectorHudLayout _layout = null!;

    public MushroomCollectorHud(MushroomActivity activity) : base(activity)
    {
        _activity = activity;
        CollectedMushroom.Initialize(activity);
    }

    /// <summary>The entries of the child and then of the classmates.</summary>
    public IReadOnlyList<StudentScoreHud> Scores => _scoreElements;

    public override object PrefabKey => _activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    public void SetBots(List<MushroomCollectorBot> bots) => bots.ForEach(AddScoreDisplay);

    public void AddScoreDisplay(Student student)
    {
        var position = _layout.Positions[_scoreElements.Count];
        _scoreElements.Add(StudentScoreHud.CreateEntry(student, position.Transform.Children[0].SceneObject));
    }

    public void Shake() => _layout.Animator.SetTrigger("BounceMushroomUI");

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MushroomCollectorHudLayout(SceneObject);
        // The overlay of the tutorial, which was created just before this, has to cover it.
        Transform.SiblingIndex--;
        StudentScoreHud.SetHud(_activity, SceneObject, this);
        AddScoreDisplay(GameWorldRuntime.Player);
        _activity.Deleted += static _ => StudentScoreHud.Clear();
    }
}
