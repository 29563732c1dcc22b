/*
 * Shows the data of an account as a column of names beside a column of values, with three buttons
 * that change the account. Build lays out the stage, sets the manifest, hooks into the engine's
 * messages and starts Enter, which initialises Pellora, connects or continues offline, and sets
 * _hasAccount last. From then on Show rewrites the title and both columns at each update, so a
 * button only has to change the services. SignOut clears _hasAccount, which stops Show and the
 * buttons alike.
 */
using System;
using System.Collections;
using System.Linq;
using Client;
using Client.Account;
using Client.EntrySequence;
using Client.GameData.Common;
using Client.StickerBook;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;

namespace Gallery;

/// <summary>The data of an account, with buttons that change it. Add "classroom" for a teacher's account.</summary>
/// <remarks>With <c>--backend local</c> the scene signs in to the local backend. Otherwise it shows a guest.</remarks>
public sealed class Account : GalleryScene
{
    private InterfaceStage _stage = null!;
    private UiText _title = null!;
    private UiText _names = null!;
    private UiText _values = null!;

    /// <summary>Whether there is an account to show and change: from the end of its loading to the sign-out.</summary>
    private bool _hasAccount;

    public override float ShotAfter => 4;

    /// <summary>
    /// Looked up at each use, because the service exists only after Enter has initialised it. The
    /// users are button actions and the rows of Show, which both wait for _hasAccount.
    /// </summary>
    private static IInGameFlagStore Flags => Pellora.BaseService!.FlagStore;

    public override void Build()
    {
        _stage = new InterfaceStage();
        // Decides the product here and the endpoint in Enter. The two must match, since the middle
        // button and Show rely on the kind of service that results.
        var isClassroom = Application.CommandLine.Contains("classroom");
        WrenfoldApp.BuildManifest = new BuildManifest
        {
            Product = isClassroom ? Product.WrenfoldTeacherPlatform : Product.WrenfoldWorld,
            Platform = BuildPlatform.Windows,
            ServerAddress = DeploymentSettings.Current.Backend,
            InitialServerRegion = DeploymentSettings.Current.BackendRegion,
        };
        DeviceInfo.Initialize();
        OutfitData.InitialiseForEditor();
        EngineMessagesProxy.Initialise();
        // Subscribed before Show, so that in each update the transients have moved on before their
        // results are displayed.
        EngineMessagesProxy.Instance.OnUpdate += SetupApplicationSequence.StepTransients;
        EngineMessagesProxy.Instance.OnUpdate += Show;
        // The program may quit before there is a service, hence the null check.
        EngineMessagesProxy.Instance.ApplicationQuitting += static () => Pellora.BaseService?.Flush();

        var card = _stage.AddImage("Card", 0, 40, 760, 540, InterfaceStage.Plate("#FFFFFF"));
        card.Kind = UiImageKind.Sliced;
        _title = _stage.AddText("One moment...", 0, 220, 700, 60, 40, card.Transform);
        _names = Column(card, -190, UiAlignment.UpperRight);
        _values = Column(card, 190, UiAlignment.UpperLeft);
        Button(-270, "+1 coin", "#FFC94D", static () => Flags.Set(InGameFlags.Coins, Flags.GetValue(InGameFlags.Coins, 0) + 1));
        if (isClassroom)
            Button(0, "Next class", "#8FD15F", SwitchClass);
        else
            Button(0, "New sticker", "#8FD15F", static () =>
                Pellora.WorldService!.StickerBooks.Save(new PlayerSticker { Id = Guid.NewGuid().ToString(), Progression = 2 }));
        Button(270, "Sign out", "#F2A0B5", SignOut);
        _ = new Coroutine(() => Enter(isClassroom));
    }

    /// <summary>
    /// Selects the class after the current one and wraps around: with three classes, index 2 leads
    /// to (2 + 1) % 3 = 0. If no class is selected, FindIndex gives -1 and the first class is
    /// chosen, which Enter uses for the initial selection.
    /// </summary>
    private static void SwitchClass()
    {
        var service = Pellora.ClassroomService!;
        var classes = service.School.School?.Classes ?? [];
        // Also keeps the remainder below from dividing by zero.
        if (classes.Count == 0)
            return;
        var current = classes.FindIndex(known => known.Id == service.SelectedClass?.Class.Id);
        service.SwitchClass(classes[(current + 1) % classes.Count]);
    }

    private static (string Name, string Value)[] World(WorldService world) =>
    [
        ("Coins", $"{Flags.GetValue(InGameFlags.Coins, 0)}"),
        ("Words practised", $"{world.LearningData.GetAll().Count}"),
        ("Right answers", $"{world.LearningData.GetAll().Sum(static word => word.Points)}"),
        ("Avatar", $"{world.Avatar.StudentData.Name}"),
        ("Outfits", $"{world.OwnedOutfits.OutfitsOwned.Count}"),
        ("Stickers", $"{world.StickerBooks.StickerbookEntries.Count}"),
        ("Story points", $"{world.StoryThreads.StoryThreads.Count}"),
        ("Classmates", $"{world.ClassMates.ClassmatesData.Count}"),
    ];

    /// <summary>
    /// A null anywhere in these chains becomes empty text, so the row stays and the columns keep
    /// their lines.
    /// </summary>
    private static (string Name, string Value)[] Classroom(ClassroomService classroom) =>
    [
        ("Coins", $"{Flags.GetValue(InGameFlags.Coins, 0)}"),
        ("School", $"{classroom.School.School?.Name}"),
        ("Classes", $"{classroom.School.School?.Classes?.Count}"),
        ("Own lessons", $"{classroom.School.CustomLessons.Count}"),
        ("Class", $"{classroom.SelectedClass?.Class.Name}"),
        ("Pupils", $"{classroom.SelectedClass?.Enrollment.Count()}"),
        ("Lessons taught", $"{classroom.SelectedClass?.RecentHistory.Count()}"),
    ];

    private UiText Column(UiImage card, float x, UiAlignment alignment)
    {
        var text = _stage.AddText("", x, -40, 340, 440, 28, card.Transform);
        text.Alignment = alignment;
        return text;
    }

    private void Button(float x, string text, string colour, Action clicked)
    {
        var plate = _stage.AddImage(text, x, -310, 240, 90, InterfaceStage.Plate(colour));
        plate.Kind = UiImageKind.Sliced;
        _stage.AddText(text, 0, 4, 220, 60, 28, plate.Transform);
        // The check happens at the click, not when the button is made. Actions can therefore use
        // the services without null checks of their own: clicks during loading and after the
        // sign-out do nothing.
        plate.SceneObject.Add<UiButton>().Clicked += () =>
        {
            if (_hasAccount)
                clicked();
        };
    }

    private void SignOut()
    {
        // Cleared before the sign-out starts. Otherwise Show would go on reading the account while
        // it closes, and would overwrite the farewell in the title.
        _hasAccount = false;
        new Coroutine(Pellora.BaseService!.SignOut).Deleted += _ => _title.Text = "Goodbye!";
    }

    private IEnumerator Enter(bool isClassroom)
    {
        yield return Pellora.Initialise(isClassroom ? Endpoint.VelmontClassroom : Endpoint.VelmontWorld).AsTransient();
        if (WrenfoldApp.BuildManifest.ServerAddress == "")
            yield return Pellora.ContinueOffline();
        else
            yield return Pellora.Connect(false, null);
        // Gives a teacher a class to look at from the start. For a world account the service is
        // null and the pattern fails.
        if (Pellora.ClassroomService is { Initialized: true, SelectedClass: null })
            SwitchClass();
        // Set only after the class is selected, because it lets Show and the buttons in.
        _hasAccount = Pellora.Initialized;
        if (!_hasAccount)
            _title.Text = "Nobody has signed in";
    }

    private void Show()
    {
        if (!_hasAccount)
            return;

        var service = Pellora.BaseService!;
        // Without a user name the title keeps the text it has.
        _title.Text = service.IsOffline ? "A guest" : service.HttpClient.GetUserName() ?? _title.Text;
        var rows = service is WorldService world ? World(world) : Classroom((ClassroomService)service);
        // Both columns come from the same rows in the same order, so each name stands on the line
        // of its value.
        _names.Text = string.Join('\n', rows.Select(static row => row.Name));
        _values.Text = string.Join('\n', rows.Select(static row => row.Value));
    }
}
