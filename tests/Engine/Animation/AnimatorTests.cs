/*
 * Tests the Animator with controllers built from small clips: states and fades, transitions,
 * events, layers, pose blends and the restoring of original values. A test usually creates its
 * animator with CreateAnimator, advances it in frames of a tenth of a second with Step, and then
 * compares positions, event names or the text from Describe. Slide clips move X evenly from one
 * value to another, so X reveals both the time and the weight of a clip. AssertAndClear empties
 * the list of events, so each check covers only what happened since the last one.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Animation.TestAnimations;

namespace Tests.Animation;

public sealed class AnimatorTests : EngineTest
{
    /// <summary>
    /// The expected times depend on this value: ten frames play a clip of one second once.
    /// </summary>
    private const float FrameSeconds = 0.1f;

    /// <summary>
    /// No state here lists a transition for this parameter. The animator itself acts on it and goes
    /// to the state "Default".
    /// </summary>
    private static readonly AnimatorParameter ReturnToDefault = new("ReturnToDefault", AnimatorParameterKind.Bool);

    [Fact]
    public void AnimatorAppliesOffsetStretchAndTurnToTheTransformSetByCode()
    {
        // A single key at time 0 holds its value for the whole clip. The empty path stands for the
        // animator's own object.
        static KeyedValues Constant(string property, Vector4 value) => new([new AnimatedValue("", property)], [0], [value], []);
        var turn = Rotations.FromEuler(0, 90, 0);
        var animator = CreateAnimator(Controller([State(new AnimationClip("Grow", 1, loops: true)
        {
            Values =
            [
                Constant("offset", new Vector4(0, 1, 0, 0)),
                Constant("stretch", new Vector4(2, 2, 2, 0)),
                Constant("turn", turn.AsVector4()),
            ],
        })]));
        var transform = animator.Transform;
        // Scenes also place their props after the animator has been created.
        transform.LocalPosition = new Vector3(5, 0, 0);
        transform.LocalScale = new Vector3(3);
        transform.LocalEuler = new Vector3(0, 45, 0);
        // Three frames show that nothing adds up from frame to frame: the offset gives Y = 0 + 1,
        // the stretch 3 * 2 = 6 and the turn 45 + 90 = 135 degrees.
        Step(3);
        Assert.Equal(new Vector3(5, 1, 0), transform.LocalPosition);
        Assert.Equal(new Vector3(6), transform.LocalScale);
        Assert.Equal(135, transform.LocalEuler.Y, 2);
        // Takes the animated part away again and leaves the values that code had set.
        animator.Rebind();
        Assert.Equal(new Vector3(5, 0, 0), transform.LocalPosition);
        Assert.Equal(new Vector3(3), transform.LocalScale);
    }

    [Fact]
    public void AnimatorPlayAndFadeChangeTheStateImmediately()
    {
        AnimatorState[] states = [State(Slide("Default", 2, 0, 0, loops: true)), State(Slide("Wave", 1, 0, 1)), State(Slide("Talk", 4, 0, 1, loops: true))];
        var animator = CreateAnimator(Controller(states));
        Assert.Equal("Default@0.00", Describe(animator));
        // A state may be named with its layer, and the start is a fraction of the clip's length.
        animator.Play("Base.Wave", start: 0.5f);
        Assert.Equal("Wave@0.50", Describe(animator));
        Assert.Equal(1, animator.Target().Length);

        animator.Fade("Talk", 0, 0.2f);
        Assert.Equal("Wave@0.50 > Talk@0.00", Describe(animator));
        // The target already counts as "Talk", which lasts four seconds, although the fade has not
        // advanced yet.
        Assert.Equal(4, animator.Target().Length);
        Step(1);
        // A frame of 0.1 seconds is 0.10 of "Wave" but only 0.025 of "Talk", shown as 0.03.
        Assert.Equal("Wave@0.60 > Talk@0.03", Describe(animator));
        // This fade lasts a fifth of the length of "Wave", which is one second.
        Step(1);
        Assert.Equal("Talk@0.05", Describe(animator));

        // Here the fade is given in seconds, not as a part of the playing state's length. The last
        // number is where "Wave" starts.
        animator.FadeSeconds("Wave", 0, 0.3f, 0.7f);
        Assert.Equal("Talk@0.05 > Wave@0.70", Describe(animator));
    }

    [Fact]
    public void AnimatorKeepsItsStateWhenAnUnknownStateOrLayerIsPlayed()
    {
        var animator = CreateAnimator(Controller([State(Slide("Default", 1, 0, 0)), State(Slide("Wave", 1, 0, 1))]));
        animator.Play("Wave", start: 0.5f);
        // An unknown name is logged once and leaves the playing state alone.
        animator.Play("Nonsense");
        Assert.Contains("no state \"Nonsense\"", Assert.Single(TakeLog()));
        // The layer is the unknown part here, as the state exists. "Wave" must stay at 0.50.
        animator.Play("Default", 3);
        Assert.Equal("Wave@0.50", Describe(animator));
    }

    [Fact]
    public void AnimatorReturnToDefaultLeavesLoopsAtOnceAndOtherStatesAtTheirEnd()
    {
        AnimatorState[] states = [State(Slide("Default", 1, 0, 0, loops: true)), State(Slide("Wave", 0.5f, 0, 1)), State(Slide("Talk", 1, 0, 1, loops: true))];
        var animator = CreateAnimator(Controller(states, ReturnToDefault));
        animator.Play("Wave");
        // While the parameter is off, a state that has ended stays, and its time runs on: 0.8
        // seconds of a clip of 0.5 are 1.60.
        Step(8);
        Assert.Equal("Wave@1.60", Describe(animator));

        animator.Play("Wave");
        animator.SetBool("ReturnToDefault", true);
        // After 0.4 of its 0.5 seconds "Wave" still plays alone. The fade starts in the next
        // frame, when its time reaches 1.00.
        Step(4);
        Assert.Equal("Wave@0.80", Describe(animator));
        Step(1);
        Assert.Equal("Wave@1.00 > Default@0.00", Describe(animator));
        Step(2);
        Assert.Equal("Default@0.20", Describe(animator));

        // Switched off first, since "Talk" loops and would otherwise be left before it has played
        // its three frames.
        animator.SetBool("ReturnToDefault", false);
        animator.Play("Talk");
        Step(3);
        animator.SetBool("ReturnToDefault", true);
        Step(1);
        // A loop does not wait for its end: the fade starts in the first frame after the parameter
        // was set, at 0.40.
        Assert.Equal("Talk@0.40 > Default@0.00", Describe(animator));
    }

    [Fact]
    public void AnimatorTransitionsTakePrecedenceOverReturnToDefaultAndTheNextState()
    {
        // Talk appears without a fade below, so this transition switches at once.
        var tap = new AnimatorTransition("Talk", [new AnimatorCondition("Tap")], 0);
        var states = new[]
        {
            State(Slide("Default", 1, 0, 0, loops: true)),
            State(Slide("Stun", 0.2f, 0, 0), "Dizzy", tap),
            State(Slide("Dizzy", 1, 0, 0, loops: true)),
            State(Slide("Talk", 1, 0, 0)),
        };
        var animator = CreateAnimator(Controller(states, ReturnToDefault, new AnimatorParameter("Tap", AnimatorParameterKind.Trigger)));

        animator.Play("Stun");
        // Two frames bring "Stun" to its end at 0.2 seconds, where its next state "Dizzy" follows.
        Step(2);
        Assert.True(animator.NextState().Is("Dizzy"));

        animator.Play("Stun");
        // At the same end "Default" now wins over "Dizzy".
        animator.SetBool("ReturnToDefault", true);
        Step(2);
        Assert.True(animator.NextState().Is("Default"));

        // ReturnToDefault is still on. The trigger is set after the first frame, so at the end of
        // "Stun" both could apply, and the transition to "Talk" must win.
        animator.Play("Stun");
        Step(1);
        animator.SetTrigger("Tap");
        Step(1);
        // The trigger takes effect in the frame after it was set, and only once.
        Assert.Equal("Talk@0.00", Describe(animator));
        Assert.False(animator.GetBool("Tap"));
    }

    [Fact]
    public void AnimationEventsFireOnceInEachLoopOfTheirClip()
    {
        // "Walk" has events at 0 and 0.2 of its 0.4 seconds. The last event of "Wave" lies exactly
        // on the clip's end and must not be lost there.
        var walk = Slide("Walk", 0.4f, 0, 0, true, "", (0, "left"), (0.2f, "right"));
        var wave = Slide("Wave", 0.3f, 0, 0, false, "", (0, "hello"), (0.3f, "end"));
        var animator = CreateAnimator(Controller([State(walk), State(wave)]));
        var events = animator.SceneObject.Add<EventListener>().Events;
        events.AssertAndClear();
        Step(1);
        events.AssertAndClear("left");
        // Goes from 0.1 to 0.5 seconds, past "right" at 0.2 and past "left" at 0.4, where the
        // second loop starts.
        Step(4);
        events.AssertAndClear("right", "left");
        Step(2);
        events.AssertAndClear("right");

        animator.Play("Wave");
        // Play alone fires nothing. Even an event at time 0 waits for the next frame.
        events.AssertAndClear();
        Step(1);
        events.AssertAndClear("hello");
        // Runs to 0.6 seconds, twice the clip's length. As the clip does not loop, "hello" is not
        // repeated and "end" comes once.
        Step(5);
        events.AssertAndClear("end");

        // A frame that lasts longer than the clip fires the events of every loop in it.
        animator.Play("Walk");
        // In 0.9 seconds the events lie at 0, 0.2, 0.4, 0.6 and 0.8, and they have to arrive in
        // this order.
        Host.Step(0.9f);
        events.AssertAndClear("left", "right", "left", "right", "left");
    }

    [Fact]
    public void AnimationEventsFireForBothStatesOfAFadeButOnlyForTheHeaviestClipOfABlend()
    {
        var animator = CreateWalker(State(Slide("Wave", 1, 0, 0, false, "", (0.05f, "hello"))));
        var events = animator.SceneObject.Add<EventListener>().Events;

        animator.SetFloat("Speed", 0.2f);
        // The blend lasts 0.9 seconds, so 0.4 seconds are 0.44 of it, past the events of both
        // clips at 0.35. "Walk" weighs 0.8 and "Run" 0.2, so only "step" is fired.
        Step(4);
        events.AssertAndClear("step");

        animator.SetFloat("Speed", 1);
        animator.Play("Default", start: 0.3f);
        animator.FadeSeconds("Wave", 0, 0.5f);
        // Only "Run" is left at speed 1. A frame takes it from 0.3 to 0.5, past its event at 0.35,
        // while "Wave" passes its own at 0.05 seconds. The state that is being left comes first.
        Step(1);
        events.AssertAndClear("quick step", "hello");
    }

    [Fact]
    public void AnimatorBlendsTheLengthsOfTheClipsThatItLists()
    {
        var animator = CreateWalker();
        animator.SetFloat("Speed", 0.2f);
        Assert.Equal(["Walk", "Run"], animator.Clips().Select(static clip => clip.Name));
        // Weighted by 0.8 and 0.2, the lengths give 0.8 * 1 + 0.2 * 0.5 = 0.9 seconds. No frame is
        // needed after the parameter has changed.
        Assert.Equal(0.9f, animator.State().Length, 3);
        animator.SetFloat("Speed", 1);
        // "Walk" has no weight left and so is no longer listed.
        Assert.Equal(["Run"], animator.Clips().Select(static clip => clip.Name));
        Assert.Equal(0.5f, animator.State().Length, 3);
    }

    [Fact]
    public void AnimationEventsGoToTheNearestListenerAboveTheAnimator()
    {
        // The clip is as long as one frame, so each step fires "tick" once.
        var animator = CreateAnimator(Controller([State(Slide("Default", 0.1f, 0, 0, true, "", (0, "tick")))]));
        var above = new SceneObject("above");
        var far = above.Add<EventListener>();
        // The animator's own object has no listener yet, so the event has to climb to the parent.
        animator.Transform.SetParent(above.Transform);
        Step(1);
        far.Events.AssertAndClear("tick");

        // A listener added while the clip plays is found too. It is nearer.
        var near = animator.SceneObject.Add<EventListener>();
        Step(1);
        near.Events.AssertAndClear("tick");
        // The event stops at the nearest listener and is not passed on.
        far.Events.AssertAndClear();
    }

    [Fact]
    public void AnimationEventListenerMayDestroyItsAnimator()
    {
        var animator = CreateAnimator(Controller([State(Slide("Default", 0.1f, 0, 0, true, "", (0, "tick")))]));
        var listener = animator.SceneObject.Add<EventListener>();
        listener.Then = _ => animator.SceneObject.Destroy();
        // The second frame must add no further "tick", as the listener destroyed the animator
        // during the first.
        Step(2);
        listener.Events.AssertAndClear("tick");
    }

    [Fact]
    public void DeactivatedAnimatorResetsItsStateAndTriggersWithoutEvents()
    {
        var animator = CreateAnimator(Controller(
            [State(Slide("Default", 1, 0, 0, true, "", (0, "default"))), State(Slide("Wave", 1, 0, 5, false, "", (0, "wave")))],
            new AnimatorParameter("Tap", AnimatorParameterKind.Trigger),
            new AnimatorParameter("Speed", AnimatorParameterKind.Float)));
        var events = animator.SceneObject.Add<EventListener>().Events;
        animator.Play("Wave");
        animator.SetFloat("Speed", 0.7f);
        animator.SetTrigger("Tap");

        // Takes effect without a frame: the state goes back to the default one, the trigger is
        // cleared and the number is kept.
        animator.SceneObject.Active = false;
        Assert.Equal("Default@0.00", Describe(animator));
        // Has no effect while the object is inactive.
        animator.Play("Wave");
        Assert.Equal("Default@0.00", Describe(animator));
        Assert.Equal(0.7f, animator.GetFloat("Speed"));
        Assert.False(animator.GetBool("Tap"));
        Step(1);
        // Neither "wave", which never got a frame, nor "default" after the reset may have fired.
        events.AssertAndClear();
    }

    [Fact]
    public void DisabledAnimatorKeepsItsStateAndPose()
    {
        var animator = CreateAnimator(Controller([State(Slide("Default", 1, 0, 0)), State(Slide("Wave", 1, 0, 10))]));
        animator.Play("Wave");
        Step(5);
        animator.Enabled = false;
        // These frames are not made up for later: X goes on from 5 to 6 once the animator is
        // enabled, not to 8.
        Step(2);
        Assert.Equal(5, animator.Transform.LocalPosition.X, 3);
        Assert.Equal("Wave@0.50", Describe(animator));
        animator.Enabled = true;
        Step(1);
        Assert.Equal(6, animator.Transform.LocalPosition.X, 3);
    }

    [Fact]
    public void AnimatorAtSpeedZeroShowsTheFirstFrameOfANewState()
    {
        var animator = CreateAnimator(Controller([State(Slide("Default", 1, 0, 0)), State(Slide("Page", 1, 3, 10))]));
        animator.Speed = 0;
        animator.Play("Page");
        // Time stands still, yet the pose must be applied: X is 3, where "Page" begins, not the 0
        // of "Default".
        Step(3);
        Assert.Equal(3, animator.Transform.LocalPosition.X, 3);
    }

    [Fact]
    public void AnimatorFadeStartsFromTheCurrentPose()
    {
        AnimatorState[] states = [State(Slide("Default", 1, 0, 0, loops: true)), State(Slide("A", 1, 10, 10)), State(Slide("B", 1, -10, -10))];
        var animator = CreateAnimator(Controller(states));
        Step(1);
        animator.FadeSeconds("A", 0, 0.4f);
        // Half of the fade of 0.4 seconds is over, so X is halfway between 0 and 10.
        Step(2);
        Assert.Equal(5, animator.Transform.LocalPosition.X, 2);
        // A fade that interrupts another one does not jump either.
        animator.FadeSeconds("B", 0, 1);
        // A tiny step shows the pose with which the new fade begins. It must be the blended 5, not
        // the 10 of "A".
        Host.Step(0.001f);
        Assert.Equal(5, animator.Transform.LocalPosition.X, 2);
        // 1.1 seconds are more than the fade of one second, so only "B" is left.
        Step(11);
        Assert.Equal(-10, animator.Transform.LocalPosition.X, 2);
    }

    [Fact]
    public void AnimatorRestoresValuesThatTheNewStateDoesNotAnimate()
    {
        var root = new SceneObject("root");
        var hand = new SceneObject("hand");
        hand.Transform.SetParent(root.Transform);
        hand.Transform.LocalPosition = new Vector3(7, 0, 0);
        var animator = root.Add<Animator>();
        animator.Controller = Controller([State(Slide("Default", 1, 0, 1)), State(Slide("Grab", 1, 2, 2, path: "hand"))]);
        // Only "Grab" moves the hand. "Default" moves the root, so going back to it must return
        // the hand to 7.
        animator.Play("Grab");
        Step(2);
        Assert.Equal(2, hand.Transform.LocalPosition.X);
        animator.Play("Default");
        Step(1);
        Assert.Equal(7, hand.Transform.LocalPosition.X);

        // Once the state has ended, code may change the values. Later, the animator still restores the original ones.
        Step(12);
        hand.Transform.LocalPosition = new Vector3(8, 0, 0);
        Step(2);
        Assert.Equal(8, hand.Transform.LocalPosition.X);

        animator.Play("Grab");
        Step(1);
        // Rebind has to restore the values of an inactive object too. It gives back the 7 from
        // before the controller was set, not the 8 set by code in the meantime.
        root.Active = false;
        animator.Rebind();
        Assert.Equal(7, hand.Transform.LocalPosition.X);
    }

    [Fact]
    public void AnimatorRestoresOriginalValuesAfterTwoControllersInOneFrame()
    {
        var animator = CreateAnimator(Controller([State(Slide("Default", 1, 2, 2))]));
        Step(1);
        animator.Controller = Controller([State(Slide("Default", 1, 3, 3))]);
        // The last "Default" animates nothing, so X shows the original value. It must be the 0 of
        // the new object, not the 2 or 3 of the earlier controllers.
        animator.Controller = Controller([State(new AnimationClip("Default", 1)), State(Slide("Wave", 1, 4, 4))]);
        Step(1);
        Assert.Equal(0, animator.Transform.LocalPosition.X);
    }

    [Fact]
    public void UpperAnimatorLayerOverridesOnlyTheObjectsItAnimates()
    {
        var root = new SceneObject("root");
        var head = new SceneObject("head");
        head.Transform.SetParent(root.Transform);
        var body = new AnimatorLayer("Body", [new AnimatorState("Default", new AnimatorMotion(HoldRootAndHead("Walk", 1, 1)))]);
        // This layer starts in a state without a motion, which leaves the pose of the layer below
        // untouched.
        var face = new AnimatorLayer("Face", [new AnimatorState("New State"), State(Slide("Nod", 1, 5, 5, path: "head"))], "New State");
        var animator = root.Add<Animator>();
        animator.Controller = new AnimatorAsset("Two", [body, face]);
        Step(1);
        Assert.Equal((1, 1), (root.Transform.LocalPosition.X, head.Transform.LocalPosition.X));
        // "Nod" animates only the head, so the head goes to 5 while the root keeps the 1 of the
        // lower layer.
        animator.Play("Nod", 1);
        Step(1);
        Assert.Equal((1, 5), (root.Transform.LocalPosition.X, head.Transform.LocalPosition.X));
        Assert.True(animator.State(1).Is("Face.Nod"));
        // Playing the empty state hands the head back to the lower layer.
        animator.Play("New State", 1);
        Step(1);
        Assert.Equal((1, 1), (root.Transform.LocalPosition.X, head.Transform.LocalPosition.X));
    }

    [Fact]
    public void PoseBlendControlsTheAnimatorUntilItEnds()
    {
        var wave = Slide("Wave", 1, 0, 10);
        var animator = CreateAnimator(Controller([State(wave)]));
        // The inputs give a clip, its start time and its weight. After one frame "Wave" is at 0.6
        // seconds, so X is 6 * 0.75 = 4.5, and after three it is 8 * 0.75 = 6. "Talk" adds 0.
        var blend = new PoseBlend(animator, new PoseInput(wave, 0.5f, 0.75f), new PoseInput(Slide("Talk", 1, 0, 0), 0, 0.25f));
        // The blend needs no controller: it goes on posing the object when no state exists.
        animator.Controller = null;
        Assert.False(animator.State().Exists);
        Step(1);
        Assert.Equal(4.5f, animator.Transform.LocalPosition.X, 3);
        Step(2);
        Assert.Equal(6, animator.Transform.LocalPosition.X, 3);
        blend.End();
        animator.Controller = Controller([State(Slide("Default", 1, 0, 0)), new AnimatorState("Empty")]);
        animator.Play("Empty");
        Step(1);
        // The pose that the blend left behind is not taken for the rest pose.
        Assert.Equal(0, animator.Transform.LocalPosition.X);
    }

    [Fact]
    public void ObjectsActivatedByAnimationsArePosedByTheirOwnAnimatorsInTheSameFrame()
    {
        // The figure's clip activates the card, the card's clip activates the star, and the star's
        // clip moves it to 5. All three have to happen within one frame.
        var animator = CreateAnimator(Controller([State(Activate("card"))]));
        var card = AddInactive("card", Controller([State(Activate("star"))]), animator.Transform);
        var star = AddInactive("star", Controller([State(Slide("Default", 1, 5, 5))]), card.Transform);
        // The card and the star were attached after the figure got its controller, so the animator
        // is bound again once they are in place.
        animator.Rebind();
        Step(1);
        Assert.True(star.ActiveInScene);
        Assert.Equal(5f, star.Transform.LocalPosition.X);
    }

    [Fact]
    public void AnimationClipSetsComponentPropertiesAndActiveState()
    {
        var root = new SceneObject("root");
        var camera = root.Add<Camera>();
        var lamp = new SceneObject("lamp");
        lamp.Transform.SetParent(root.Transform);
        // A property may be named with or without its component. Numbers are taken from X, colours
        // from all four parts, and an active state is on at one and off at zero. The last entry
        // names an object and a property that do not exist, which must not disturb the others.
        var clip = new AnimationClip("Show", 1)
        {
            Values =
            [
                new KeyedValues(
                    [new AnimatedValue("", "Camera.FieldOfView"), new AnimatedValue("", "Background")], [0], [new Vector4(33), new Vector4(1, 0, 0, 1)], []),
                new KeyedValues([new AnimatedValue("lamp", AnimatedValue.Active)], [0, 0.5f], [Vector4.One, Vector4.Zero], []),
                new KeyedValues([new AnimatedValue("nobody", AnimatedValue.Scale), new AnimatedValue("", "Nothing")], [0], [Vector4.One, Vector4.One], []),
            ],
        };
        root.Add<Animator>().Controller = Controller([State(clip)]);
        // The lamp is still on at 0.2 seconds. Four more frames pass its key at 0.5, which turns
        // it off.
        Step(2);
        Assert.Equal(33, camera.FieldOfView);
        Assert.Equal(Color.FromHex("#F00"), camera.Background);
        Assert.True(lamp.Active);
        Step(4);
        Assert.False(lamp.Active);
    }

    [Fact]
    public void AnimationAllocatesNothingPerFrame()
    {
        // The clip loops every 0.7 seconds, so the ten measured seconds include many loop ends and
        // events.
        var step = Slide("Default", 0.7f, 0, 1, true, "", (0.3f, "step"));
        // This transition's condition always holds, but it leads to the state that already plays.
        var toDefault = new AnimatorTransition("Default", [new AnimatorCondition("On")]);
        CreateAnimator(Controller([State(step, null, toDefault)], new AnimatorParameter("On", AnimatorParameterKind.Bool))).SetBool("On", true);
        _ = new PoseBlend(CreateAnimator(Controller([State(step)])), new PoseInput(step));
        var track = new AnimationTrack();
        // The 200 frames last 20 seconds, so the director stays within this clip.
        track.AddClip(new AnimationClipAsset(step), 0, 100);
        var director = new SceneObject("director").Add<TimelineDirector>();
        director.Timeline = new Timeline("t", [new GroupTrack([]), track]);
        // The group track comes first in the timeline, so the output of the animation track has
        // index 1.
        director.Outputs[1].Target = CreateAnimator(Controller([State(step)]));
        director.Play();
        // Lets everything that is allocated only once happen before the measurement starts.
        Step(100);
        // Counts the allocations of this thread only, so other threads do not disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>Creates a looping clip that holds the root and its child "head" at fixed positions.</summary>
    private static AnimationClip HoldRootAndHead(string name, float rootX, float headX) => new(name, 1, loops: true)
    {
        Values =
        [
            new KeyedValues(
                [new AnimatedValue("", AnimatedValue.Position), new AnimatedValue("head", AnimatedValue.Position)],
                [0],
                [new Vector4(rootX, 0, 0, 0), new Vector4(headX, 0, 0, 0)],
                []),
        ],
    };

    /// <summary>Creates a clip that activates an object.</summary>
    private static AnimationClip Activate(string path) => new("Default")
    {
        Values = [new KeyedValues([new AnimatedValue(path, AnimatedValue.Active)], [0], [Vector4.One], [])],
    };

    private static SceneObject AddInactive(string name, AnimatorAsset controller, Transform parent)
    {
        // Inactive from the start, so that the object's animator does not play before an animation
        // activates it.
        var sceneObject = new SceneObject(name) { Active = false };
        sceneObject.Add<Animator>().Controller = controller;
        sceneObject.Transform.SetParent(parent);
        return sceneObject;
    }

    /// <summary>Creates an animator whose parameter "Speed" blends from walking (0) to running (1).</summary>
    private static Animator CreateWalker(params AnimatorState[] otherStates)
    {
        // Both events lie at 0.35 of their clip, 0.35 / 1 and 0.175 / 0.5, so a blend passes them
        // at the same moment and only the weights decide which one fires.
        var walk = Slide("Walk", 1, 0, 0, true, "", (0.35f, "step"));
        var run = Slide("Run", 0.5f, 0, 0, true, "", (0.175f, "quick step"));
        var blend = new AnimatorMotion("Speed", [new MotionPoint(0, new AnimatorMotion(walk)), new MotionPoint(1, new AnimatorMotion(run))]);
        return CreateAnimator(Controller([new AnimatorState("Default", blend), .. otherStates], new AnimatorParameter("Speed", AnimatorParameterKind.Float)));
    }

    private static Animator CreateAnimator(AnimatorAsset controller)
    {
        var animator = new SceneObject("figure").Add<Animator>();
        animator.Controller = controller;
        return animator;
    }

    /// <summary>Returns the playing state with its time, and the state that it fades to: "Wave@0.50 > Talk@0.00".</summary>
    private static string Describe(Animator animator)
    {
        var next = animator.NextState();
        return DescribeState(animator.State(), animator) + (next.Exists ? " > " + DescribeState(next, animator) : "");
    }

    private static string DescribeState(StateInfo state, Animator animator)
    {
        // A StateInfo is compared with each known name of the lowest layer to find its own. This
        // needs a controller, and First throws if no name fits.
        var name = animator.Controller!.Layers[0].States.First(known => state.Is(known.Name)).Name;
        // The invariant culture keeps the decimal point on every computer, and F2 rounds to two
        // places.
        return FormattableString.Invariant($"{name}@{state.NormalizedTime:F2}");
    }

    private void Step(int frames) => Step(frames, FrameSeconds);
}
