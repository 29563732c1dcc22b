using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Areas;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.GameData.Common;
using Client.Physicals.StudentActivities;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Portraits = Client.Assets.Screens.Common_.QuestLog.ActorNames;

namespace Client.Physicals;

/// <summary>Manages the other children of an area: real classmates or named story characters, and nameless students for the remaining places.</summary>
public sealed class StudentManager
{
    public const string BOT_DEFAULT_NAME = "student_bot_";

    private readonly Area _areaScope;
    private readonly StudentNamed _studentNamedMaster;
    private readonly ClassMateNameTag _classmateNameTagMaster;
    private readonly NPCNameTag _npcNameTagMaster;
    private readonly Dictionary<ActorNames, Sprite> _actorNameIcons = [];
    private readonly Dictionary<string, StudentNamed> _studentNameds = [];
    private readonly List<StudentBot> _studentBots = [];
    private readonly List<StudentBot> _allStudents = [];
    private ActivityManager? _activities;
    private bool _present;

    public StudentManager(Area area)
    {
        _areaScope = area;
        _studentNamedMaster = new StudentNamed(area, Actors.NamedStudentNames[0]);
        _classmateNameTagMaster = new ClassMateNameTag(area);
        _npcNameTagMaster = new NPCNameTag(area);
        BehaviourOrganizer = new StudentBehaviourOrganizer(area);
        area.Deleted += _ => StopListening();
    }

    /// <summary>The player's real classmates among the students.</summary>
    public List<StudentNamed> Classmates { get; set; } = [];

    /// <summary>All students in the order of their creation.</summary>
    public List<StudentBot> AllStudents
    {
        get
        {
            if (WrenfoldApp.Configuration is { MakeAsserts: true })
                Assert.True(_allStudents.Count == _studentNameds.Count + _studentBots.Count, "all students count mismatched with named and bots");
            return _allStudents;
        }
    }

    public StudentBehaviourOrganizer BehaviourOrganizer { get; }

    /// <summary>Creates the crowd and assigns the behaviours. Nobody is visible before the area is entered.</summary>
    public IEnumerator Populate(RuntimeObjectCrowdGroup? crowdGroup)
    {
        yield return LoadActorNameIcons();
        if (crowdGroup?.Spots is not { Length: > 0 })
            yield break;
        var places = crowdGroup.TraversalNPC + crowdGroup.NonTraversalNPC;
        var bots = places - CreateStudentsWithNames(places);
        AllStudents.ForEach(static student => student.SetActive(false));
        // Created only now, because an area without a crowd does not need it.
        var master = new StudentBot(_areaScope);
        yield return master.Load();
        var dressing = _areaScope.NewBarrier();
        for (var number = 0; number < bots; number++)
        {
            var name = BOT_DEFAULT_NAME + number;
            dressing.Add(_areaScope.NewCoroutine(() => AddStudentBot(master, name)));
        }

        yield return dressing;
        BehaviourOrganizer.Populate(AllStudents);
    }

    public void EnterArea()
    {
        StopListening();
        _activities = ActivityManager.Instance;
        _activities?.ActivityStarted += HandleActivityStarted;
        _activities?.ActivityFinished += HandleActivityFinished;
        Present(true);
    }

    public void ExitArea()
    {
        Present(false);
        StopListening();
    }

    public void Toggle() => Present(!_present);

    public List<ActorNames> GetNamedStudentsInCurrentArea() =>
        [.. ActorOutfitData.Data.Where(preset => preset.Value.Area == _areaScope.AreaName).Select(static preset => preset.Key)];

    /// <returns>Whether the student was created; false if there already is one with that name.</returns>
    public bool CreateStudentNamed(ActorNames actorName, out StudentNamed student)
    {
        var name = actorName.ToString();
        if (_studentNameds.TryGetValue(name, out student!))
            return false;
        student = Register(name, CloneAs(actorName, null));
        student.ReloadDialogIcon();
        Tag(student, _npcNameTagMaster).Initialise(student, name);
        return true;
    }

    /// <returns>Whether the student was created; false if there already is one with that name.</returns>
    public bool CreateStudentClassmate(ClassMatesData.ClassMateData classmate, out StudentNamed student)
    {
        var name = classmate.StudentData.Name ?? "";
        if (_studentNameds.TryGetValue(name, out student!))
            return false;
        student = Register(name, CloneAs(ActorNames.Classmate, classmate.StudentData));
        Classmates.Add(student);
        Tag(student, _classmateNameTagMaster).Initialise(student, classmate.Avatar.Name, classmate.Avatar.Fullname);
        return true;
    }

    /// <summary>Creates a copy of a classmate that belongs to no crowd and has no name tag.</summary>
    /// <returns>Always true.</returns>
    public bool CreateStudentClassmateClone(StudentNamed origin, out StudentNamed student)
    {
        student = CloneAs(ActorNames.Classmate, origin.Data);
        return true;
    }

    private static T Tag<T>(Student student, T master) where T : BaseNameTag
    {
        var tag = student.SetDependant(master.Clone());
        tag.SetParent(student, worldPositionStays: false);
        return tag;
    }

    private StudentNamed CloneAs(ActorNames actorName, StudentData? data)
    {
        _studentNamedMaster.ChangeTo(actorName, _actorNameIcons.GetValueOrDefault(actorName), data);
        return _studentNamedMaster.Clone();
    }

    private IEnumerator LoadActorNameIcons()
    {
        var portraits = Asset.LoadGroupAsync<Sprite, Portraits>(_areaScope);
        yield return portraits;
        _actorNameIcons.Clear();
        foreach (var (key, icon) in portraits.Value)
        {
            if (Enum.TryParse<ActorNames>(key.ToString(), ignoreCase: true, out var actorName))
                _actorNameIcons[actorName] = icon;
            else
                Log.Error($"Failed to parse actor name: {icon}");
        }
    }

    /// <summary>Creates the player's classmates or, if there are none, the named students of the area.</summary>
    /// <returns>The number of places that they take. Two classmates with the same name appear as one, but take two places.</returns>
    private int CreateStudentsWithNames(int places)
    {
        if (Pellora.WorldService?.ClassMates.ClassmatesData is { Count: > 0 } classmates)
        {
            var present = classmates.Take(places).ToList();
            present.ForEach(classmate => CreateStudentClassmate(classmate, out _));
            return present.Count;
        }

        var named = GetNamedStudentsInCurrentArea().Where(Actors.NamedStudentNames.Contains).Take(places).ToList();
        named.ForEach(name => CreateStudentNamed(name, out _));
        return named.Count;
    }

    private StudentNamed Register(string name, StudentNamed student)
    {
        _studentNameds[name] = student;
        _allStudents.Add(student);
        student.Deleted += _ =>
        {
            _studentNameds.Remove(name);
            _allStudents.Remove(student);
            Classmates.Remove(student);
        };
        return student;
    }

    private IEnumerator AddStudentBot(StudentBot master, string name)
    {
        var bot = master.Clone();
        bot.SetActive(false);
        bot.SceneObjectName = name;
        _studentBots.Add(bot);
        _allStudents.Add(bot);
        bot.Deleted += _ =>
        {
            _studentBots.Remove(bot);
            _allStudents.Remove(bot);
        };

        var look = bot.Data;
        look.Gender = Rand.RandomEnumVal<Gender>();
        // From Monday to Thursday, the nameless students wear the default outfits.
        if (Clock.Now.DayOfWeek is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday)
            look.RandomizeOutfits();
        else
            look.DefaultOutfits();
        look.RandomizeLooks();
        look.RandomizeHat();
        yield return look.Load(_areaScope);
        bot.ApplyOutfits();
    }

    private void Present(bool present)
    {
        _present = present;
        // Also before a start, because starting a running behaviour again would not undo what it has changed, such as a fisher's animations.
        BehaviourOrganizer.Stop();
        foreach (var student in AllStudents)
            student.Present(present);
        if (present)
            BehaviourOrganizer.Start();
    }

    private void HandleActivityStarted(ActivitySequence sequence)
    {
        if (!sequence.MainLoop.IsCustomArea)
            Present(false);
    }

    private void HandleActivityFinished(ActivitySequence sequence)
    {
        if (!sequence.MainLoop.IsCustomArea)
            Present(true);
    }

    private void StopListening()
    {
        _activities?.ActivityStarted -= HandleActivityStarted;
        _activities?.ActivityFinished -= HandleActivityFinished;
        _activities = null;
    }
}
