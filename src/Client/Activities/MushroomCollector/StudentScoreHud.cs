/*
 * Keeps the points of one collector and shows them beside the name. SetHud stores the activity and
 * display that all entries share, and it has to run before CreateEntry, because the constructor
 * subscribes to the activity's event. Each collected mushroom then reaches OnMushroomCollected,
 * which adds a classmate's points at once but sends the child's through CollectSequence, where a
 * flying picture comes first. Clear drops the shared references.
 */
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Client.Account;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector;

/// <summary>The name and the points of one collector.</summary>
public sealed class StudentScoreHud
{
    private const float Punch = 0.3f;
    private const float PunchSeconds = 1;

    /// <summary>The sounds that are played when the child reaches certain numbers of points.</summary>
    private static readonly Dictionary<int, Sounds> FeedbackSounds = CreateFeedbackSounds();

    private static MushroomActivity? _activity;
    private static SceneObject? _hudSceneObject;
    private static MushroomCollectorHud? _hud;

    private readonly StudentScoreLayout _layout;
    private readonly Student _student;

    /// <summary>
    /// The student and layout are assigned before the count, because the count's setter uses both.
    /// Setting zero writes the first number without a cheer.
    /// </summary>
    public StudentScoreHud(SceneObject entry, Student student)
    {
        entry.Active = true;
        _student = student;
        _layout = new StudentScoreLayout(entry);
        _layout.NameText.Text = student.Data.Name ?? "";
        MushroomCount = 0;
        _activity!.MushroomCollected += OnMushroomCollected;
    }

    /// <summary>
    /// Setting the count also rewrites the number on the display. Only a positive count of the
    /// child makes the number and icon punch.
    /// </summary>
    public int MushroomCount
    {
        get;
        set
        {
            field = value;
            _layout.CountText.Text = value.ToString(CultureInfo.InvariantCulture);
            if (_student is not Player || value <= 0)
                return;
            Cheer(_layout.CountText.SceneObject);
            Cheer(_layout.IconSceneObject);
        }
    }

    /// <summary>Sets the display to which all new entries belong.</summary>
    public static void SetHud(MushroomActivity activity, SceneObject hudSceneObject, MushroomCollectorHud hud)
    {
        _activity = activity;
        _hudSceneObject = hudSceneObject;
        _hud = hud;
    }

    public static void Clear()
    {
        _activity = null;
        _hudSceneObject = null;
        _hud = null;
    }

    public static StudentScoreHud CreateEntry(Student student, SceneObject entry) => new(entry, student);

    /// <summary>
    /// Only an exact total has a sound: 20 gives one, while a step from 19 to 21 passes it silently
    /// and gives null.
    /// </summary>
    public static Sounds? FeedbackFor(int points) => FeedbackSounds.TryGetValue(points, out var sound) ? sound : null;

    /// <summary>
    /// Builds the table for totals from 10 to 300. With fifty at 100 the inner loop fills 110, 120,
    /// 130 and 140; its last entry is 240, so it never overwrites the entries for the fifties or
    /// hundreds.
    /// </summary>
    private static Dictionary<int, Sounds> CreateFeedbackSounds()
    {
        var sounds = new Dictionary<int, Sounds> { [50] = Sounds.Mushroom_Feedback50, [150] = Sounds.Mushroom_Feedback50, [250] = Sounds.Mushroom_Feedback50 };
        Sounds[] steps = [Sounds.Mushroom_Feedback1, Sounds.Mushroom_Feedback2, Sounds.Mushroom_Feedback3, Sounds.Mushroom_Feedback4];

        // The first four tens after each fifty have ascending sounds.
        for (var fifty = 0; fifty <= 200; fifty += 50)
        {
            for (var i = 0; i < steps.Length; i++)
                sounds[fifty + 10 * (i + 1)] = steps[i];
        }

        for (var hundred = 100; hundred <= 300; hundred += 100)
            sounds[hundred] = Sounds.Mushroom_Feedback100;
        return sounds;
    }

    private static void Cheer(SceneObject part)
    {
        // A punch returns to the scale at which it began, so a running one has to be undone first.
        Glidex.Stop(part);
        part.Transform.LocalScale = Vector3.One;
        Glidex.PunchScale(part, new Vector3(Punch), PunchSeconds);
    }

    /// <summary>
    /// Every entry hears of every mushroom, so each one ignores those that other students
    /// collected.
    /// </summary>
    private void OnMushroomCollected(Mushroom mushroom, Student student)
    {
        if (student != _student)
            return;
        if (student is Player)
            _hud!.NewCoroutine(() => CollectSequence(mushroom));
        else
            MushroomCount += mushroom.Value;
    }

    /// <summary>Adds the child's points when the picture of the mushroom has reached the display.</summary>
    private IEnumerator CollectSequence(Mushroom mushroom)
    {
        // The shared fields are copied before the first wait, because Clear may set them to null
        // while the picture is still flying.
        var activity = _activity!;
        var hud = _hud!;
        var icon = CollectedMushroom.Spawn(mushroom);
        icon.SetParent(_hudSceneObject!);
        yield return icon.Collect(_layout.IconSceneObject.Transform.Position);
        hud.Shake();
        // The total is read only after the flight, so several pictures in the air at once each add
        // to the latest count. The sound is looked up afterwards, for the new total.
        MushroomCount += mushroom.Value;
        if (FeedbackFor(MushroomCount) is { } sound)
            activity.Play(sound);
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.Mushroom}/CollectedMushrooms");
    }
}
