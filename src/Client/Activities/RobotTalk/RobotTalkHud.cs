/*
 * Shows the score as a row of hearts and carries the microphone prompt. The row exists only after
 * instantiation, so HeartCount can't be used earlier, whereas the prompt exists from construction
 * and can be configured at any time. After the game the celebration sends the hearts to the middle
 * one by one through FlyBulbToCenter.
 */
using System.Numerics;
using Client.Activities.Common;
using Client.Activities.Common.UI;
using Client.Animations.Activities.Firework.UIs.Internals.Animations.FireworkIcon;
using Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;

namespace Client.Activities.RobotTalk;

/// <summary>The overlay of robot talk, with a heart for each sentence that was said well and the microphone prompt.</summary>
public sealed class RobotTalkHud(Scope activity) : Physical(activity)
{
    private const float FlightSeconds = 0.5f;

    /// <summary>
    /// Indexed by heart. The celebration starts with the last heart, so three hearts play 3, 4 and
    /// 5, and the series ends on 5 however many were won. A sixth heart would have no sound.
    /// </summary>
    private static readonly Sounds[] HeartSounds =
        [Sounds.CountingWonStars5, Sounds.CountingWonStars4, Sounds.CountingWonStars3, Sounds.CountingWonStars2, Sounds.CountingWonStars1];

    private IconRow _hearts = null!;

    public MicrophonePrompt Microphone { get; } = new(activity);

    public int HeartCount
    {
        get => _hearts.Count;
        set => _hearts.Count = value;
    }

    public override object PrefabKey => Assets.Activities.RobotTalk.UI.RobotTalkHud;

    public override bool CanvasObject => true;

    /// <summary>Lets a heart fly to the middle of the screen, where it bursts.</summary>
    /// <returns>A transient that ends with the flight.</returns>
    public Transient FlyBulbToCenter(Scope wowScope, int bulbIndex)
    {
        // A heart that was not won yields a transient that is already over, so a waiting caller
        // carries on.
        if (bulbIndex >= HeartCount)
            return DeletedTransient();
        var heart = _hearts.Icons[bulbIndex].Transform;
        heart.SetParent(Transform);
        FMODEvent.PlayOneShot(wowScope, HeartSounds[bulbIndex]);
        // Read after the change of parent, because a local position is relative to the parent and
        // the flight ends at the overlay's origin.
        var start = heart.LocalPosition;
        var flight = AnimateFor(FlightSeconds, share => heart.LocalPosition = Vector3.Lerp(start, Vector3.Zero, share));
        // The burst starts when the flight ends, so it is still playing when the returned
        // transient is over. A caller that hides the HUD must wait for it.
        flight.Elapsed += () => AnimationUtility.Play(heart.Get<Animator>()!, FireworkIconAnimations.FireworkIconBurst);
        return flight;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _hearts = new IconRow(new RobotTalkHudLayout(SceneObject).HeartIcon);
        Microphone.Instantiate();
        Microphone.SetParent(this);
    }
}
