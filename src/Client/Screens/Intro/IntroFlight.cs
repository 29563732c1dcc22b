/*
 * Stages the intro's flight: it places the animals, moves the camera past them to the school
 * doors, and afterwards undoes its changes to the avatar's bounds, the padlock and the classmates.
 * Load must finish before SetTheScene, which holds the camera at the start; Fly then runs the
 * flight, and Land cleans up. Animation events drive the greetings in two stages: a cue in the
 * camera's animation starts an animal's wave, and an event in that wave starts its voice.
 * FadeMusic is separate from Land, so the caller decides when the music ends.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.Animations.Intro.IntroCam.IntroCamParent;
using Client.Animations.World.Physicals.Actors.Mole.MoleController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Generated;
using Client.Assets.Intro;
using Client.Assets.World.Physicals;
using Client.EditorWorldData;
using Client.FMOD;
using Client.NPCs;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Greetings = Client.FMOD.Banks.World.vo.World;
using Music = Client.FMOD.Banks.World.bgm.World;
using Spots = Client.Areas.Generated.WorldAreaData.Intro;

namespace Client.Screens.Intro;

/// <summary>The camera flight past the animals in front of the school. Events in its animation make each animal greet the child.</summary>
internal sealed class IntroFlight(Scope scope)
{
    private const string FrontDoors = "Level/Dunmarrow_entrance/FrontDoors";
    private const float FieldOfViewDegrees = 60;
    private const float PlayerBoundsMetres = 4;

    private static readonly Animation Wave = new("Wave");

    private readonly DummyNPC _squirrel = new(Actors.Squirrel, scope);
    private readonly DummyNPC _mole = new(Actors.Mole, scope);
    private readonly DummyRobot _robot = new(scope);
    private readonly DummyNPC _bulldog = new(Actors.Bulldog, scope);
    private readonly DummyNPC _otter = new(Actors.Otter, scope);
    /// <summary>
    /// Shares the mole's spot, and is deleted in Land together with the animals.
    /// </summary>
    private readonly SpotFurniture _molehill = new(scope, Assets.World.Physicals.Actors_.Mole.Molehill, Spots.MolePosition.Transform);
    private AnimatorAsset _cameraController = null!;
    /// <summary>
    /// Null until ListenToCamera has run, so Land can also be called when the flight has not
    /// started.
    /// </summary>
    private AnimationEventTrigger? _cameraEvents;
    private ClassmateHider? _classmateHider;
    /// <summary>
    /// Set only when the doors open and the padlock is found; Land uses it to show the padlock
    /// again.
    /// </summary>
    private SceneObject? _padlock;
    private FMODEvent? _music;
    private SkinnedMeshRenderer? _playerRenderer;
    private Bounds _originalPlayerBounds;

    /// <summary>
    /// Stays false while Fly is still loading sounds, and is not reset by Land.
    /// </summary>
    public bool HasBegun { get; private set; }

    public IEnumerator Load()
    {
        var controller = Asset.LoadAsync<AnimatorAsset>(IntroCam.IntroCamParent, scope);
        yield return controller;
        _cameraController = controller.Value;
    }

    /// <summary>Places the animals, hides the classmates, and holds the camera at the start of its flight.</summary>
    public void SetTheScene()
    {
        Place(_squirrel, Spots.SquirrelPosition, ActorAnimations.Default);
        // The mole starts out of sight and appears on its cue, while the robot waves from the
        // start and has no cue or voice.
        Place(_mole, Spots.MolePosition, MoleControllerAnimations.GroundIdleHidden);
        Place(_robot, Spots.RobotPosition, Wave);
        Place(_otter, Spots.OtterPosition, ActorAnimations.Default);
        Place(_bulldog, Spots.BulldogPosition, ActorAnimations.Default);
        // The camera already shows the first frame of the flight while Fly loads its sounds.
        StartCameraAnimation(isPaused: true);
        _classmateHider = scope.SetDependant(new ClassmateHider(AreaManager.Instance!.Current!));
    }

    /// <summary>Runs the flight, and ends when the camera reaches the doors.</summary>
    public IEnumerator Fly(Action beforeDoorsOpen)
    {
        var listener = CameraFMODListener.Create(RuntimeInstance.Runtime!);
        yield return listener.Load();
        var music = Sound(Music.CutsceneIntroFlythrough);
        _music = music;
        (string Cue, DummyNPC Animal, FMODEvent Voice)[] greetings =
        [
            ("squirrel_wave", _squirrel, Sound(Greetings.vo_SquirrelHelloIntro)),
            ("otter_wave", _otter, Sound(Greetings.vo_OtterHelloIntro)),
            ("mole_appear", _mole, Sound(Greetings.vo_MoleHelloIntro)),
            ("bulldog_wave", _bulldog, Sound(Greetings.vo_BulldogHelloIntro)),
        ];
        // Everything is loaded before the music and the camera start, so that no cue arrives
        // before its voice is ready.
        yield return music.Loading;
        foreach (var greeting in greetings)
            yield return greeting.Voice.Loading;

        music.Play();
        // Must come before the turning animation below, which would otherwise leave the avatar's
        // bounds.
        WidenPlayerBounds();
        HasBegun = true;
        // Plays the animation again at normal speed, after SetTheScene had held it at speed 0.
        StartCameraAnimation(isPaused: false);
        // Has to precede the loop, because it creates the trigger to which the cues are added.
        var arrival = ListenToCamera(beforeDoorsOpen);
        // For example, "otter_wave" in the camera's animation calls Greet with the otter and its
        // voice.
        foreach (var (cue, animal, voice) in greetings)
            _cameraEvents!.AddEventTriggerListener(cue, _ => Greet(animal, voice, listener));

        GameWorldRuntime.Player.PlayAnimationOnce(StudentAnimControllerAnimations.IntroTurn);
        // The avatar's listener is switched off before the camera's is instantiated, so that sound
        // is heard from the camera during the flight.
        GameWorldRuntime.Player.SetFMODListenerEnabled(false);
        listener.Instantiate();
        yield return arrival;
    }

    /// <summary>Returns the camera to the game, and removes the animals.</summary>
    public void Land()
    {
        // The renderer is null if the flight has not begun, and may have been destroyed since; in
        // both cases there is nothing to restore.
        if (_playerRenderer.Exists())
            _playerRenderer.LocalBounds = _originalPlayerBounds;
        GameCamera.Cinecamera.RemoveAnimator();
        // The trigger was added to the game's own camera, which stays, so it has to be removed
        // explicitly.
        _cameraEvents?.Destroy();
        // Deleting the service makes the classmates visible again through its Deleted handler.
        _classmateHider?.Delete();
        _padlock?.Active = true;
        foreach (var physical in new Physical[] { _squirrel, _mole, _molehill, _robot, _bulldog, _otter })
            physical.Delete();
    }

    public IEnumerator FadeMusic()
    {
        _music?.StopEvent(fadeOut: true);
        // Keeps the routine running until the fade-out is over; without music it ends at once.
        while (_music is { IsPlaying: true })
            yield return null;
    }

    private static void Place(DummyNPC animal, RuntimeObject spot, Animation animation)
    {
        animal.Instantiate(spot);
        animal.PlayAnimation(animation);
    }

    private void OpenFrontDoors()
    {
        // Without active doors the flight goes on, and only the opening and the avatar's look
        // towards them are left out.
        if (SceneObject.FindActive(FrontDoors) is not { } doors)
            return;
        // Each link may be missing; the doors then open without a padlock to hide.
        _padlock = WorldAreaData.Interactives.Door2.SceneObjRef?.Object?.Find("Padlock");
        _padlock?.Active = false;
        AnimationUtility.Play(doors.Get<Animator>()!, new Animation("FrontDoors_Open"));
        GameWorldRuntime.Player.LookAt(doors.Transform.Position, tween: true);
    }

    private static void Greet(DummyNPC animal, FMODEvent voice, Physical listener)
    {
        // Reuses a trigger that the animal already has, and adds one otherwise.
        var events = animal.SceneObject.Get<AnimationEventTrigger>() ?? animal.SceneObject.Add<AnimationEventTrigger>();
        // Registered before the wave starts, so that an early event in it is not missed.
        events.AddEventTriggerListener("greet", _ =>
        {
            // The wave animation may loop, but the greeting must be heard only once.
            events.ClearEventTriggerListener();
            // The voice follows the camera's listener rather than the animal; if the listener is
            // gone, it gets no transform.
            voice.EventTransform = listener.SceneObject.Exists() ? listener.Transform : null;
            voice.Play();
            animal.Animator.SpeakWhile(voice);
        });
        animal.PlayAnimation(Wave, 0, null, Actor.UsualCrossfadeSeconds);
        animal.Animator.SetReturnToDefault(true);
    }

    /// <summary>Enlarges the avatar's bounds, because its turning animation leaves them and it would be culled.</summary>
    private void WidenPlayerBounds()
    {
        _playerRenderer = GameWorldRuntime.Player.MeshCombiner.FinalRenderer;
        // Stored before the change, because Land needs the old value.
        _originalPlayerBounds = _playerRenderer.LocalBounds;
        _playerRenderer.LocalBounds = Bounds.FromCentre(Vector3.Zero, new Vector3(PlayerBoundsMetres));
    }

    /// <summary>Opens the doors when the camera's animation says so.</summary>
    /// <returns>A transient that ends when the camera has arrived.</returns>
    private Transient ListenToCamera(Action beforeDoorsOpen)
    {
        var arrival = scope.NewTransient();
        _cameraEvents = GameCamera.Cinecamera.SceneObject.Add<AnimationEventTrigger>();
        _cameraEvents.AddEventTriggerListener("open_front_doors", _ =>
        {
            // The caller's action runs first, and also when no doors are found.
            beforeDoorsOpen();
            OpenFrontDoors();
        });
        // Deleting the transient is what lets Fly return, so the flight ends at this event and not
        // at the end of the animation.
        _cameraEvents.AddEventTriggerListener("start_fade_out", _ => arrival.Delete());
        return arrival;
    }

    private FMODEvent Sound(object key) => new(key, scope, fadeOutOnStop: true);

    private void StartCameraAnimation(bool isPaused)
    {
        var camera = GameCamera.Cinecamera;
        camera.PlayAnimation(_cameraController, IntroCamParentAnimations.IntroCamFly);
        camera.FieldOfView = FieldOfViewDegrees;
        // Speed 0 freezes the animation at its start without removing it.
        camera.Animator!.Speed = isPaused ? 0 : 1;
    }
}
