using System.Numerics;
using Client.Layouts.Screens.LearningJourney.LearningJourneyUI;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>The castle at the end of the journey's path. It is grey until the child has reached it.</summary>
public sealed class LearningJourneyCastleDot : LearningJourneyDot
{
    private const float ScaleTweenSeconds = 0.1f;
    private const float FadeTweenSeconds = 1.5f;

    private readonly UiImage _unlocked;
    private bool _hasUnlocked;

    public LearningJourneyCastleDot(SceneObject sceneObject, Scope scope) : base(sceneObject, scope)
    {
        _unlocked = new LearningJourneyCastleDotLayout(sceneObject).UnlockedImage;
        _unlocked.Color = Color.White.WithAlpha(0);
    }

    protected override Vector3 NormalScale => Vector3.One;

    protected override Vector3 BigFocusedScale => new(1.15f);

    /// <summary>When the castle comes into focus, unlocks it and lets it grow and shrink once.</summary>
    public override void SetFocused(bool focused)
    {
        if (!focused)
            return;
        UnlockCastle();
        Glidex.ScaleTo(SceneObject, BigFocusedScale, ScaleTweenSeconds, Glidex.EaseType.easeInOutBack).Deleted += _ =>
        {
            if (SceneObject.Exists())
                Glidex.ScaleTo(SceneObject, NormalScale, ScaleTweenSeconds, Glidex.EaseType.linear);
        };
    }

    public void UnlockCastle()
    {
        if (!_hasUnlocked)
            AnimateFor(FadeTweenSeconds, progress => _unlocked.Color = Color.White.WithAlpha(progress));
        _hasUnlocked = true;
    }
}
