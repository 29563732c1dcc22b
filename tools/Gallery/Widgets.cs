using System.Numerics;
using Client.Localisation;
using Client.UiExtensions;
using EngineWidgets;
using GameEngine;
using Tech.Localisation;

namespace Gallery;

/// <summary>Every widget of the program: the buttons at rest, hovered, pressed, disabled and explaining themselves, then all that is built from them.</summary>
public sealed class Widgets : GalleryScene
{
    private static readonly string[] States = ["at rest", "hovered", "pressed", "disabled"];

    private InterfaceStage _stage = null!;

    public override float ShotAfter => 0.9f;

    public override void Build()
    {
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        _stage = new InterfaceStage("#BFE6FA");
        ProgramLoop.Start();
        for (var i = 0; i < States.Length; i++)
        {
            var x = i * 280 - 420;
            _stage.AddText(States[i], x, 366, 200, 30, 22);
            Put("Button", x, 300).Add<Pose>().State = i;
            Put("RoundButton", x - 68, 196).Add<Pose>().State = i;
            var toggle = Put("Toggle", x + 54, 200);
            toggle.Get<TeacherDashboardToggle>()!.SetToggleState(i % 2 == 1);
            toggle.Add<Pose>().State = i;
        }

        Put("RoundButton", 455, -10).Add<Asked>();
        Put("TabBar", -180, 56).Add<FirstTab>();
        AddPager(-300, -190);
        Put("TeacherPlatform/FilterChips", 270, -150).GetBelow<TeacherDashboardToggle>()[1].SetToggleState(true);
        Put("Marquee", 200, -290);
    }

    private void AddPager(float x, float y)
    {
        var pager = Put("Pager", x, y);
        var snap = pager.Find("View")!.Get<ScrollRectSnap>()!;
        pager.Find("Left")!.Get<TeacherDashboardButton>()!.OnClick += snap.Left;
        pager.Find("Right")!.Get<TeacherDashboardButton>()!.OnClick += snap.Right;
        var dots = pager.Find("Dots")!.GetBelow<UiImage>();
        snap.OnSnapped += page =>
        {
            for (var i = 0; i < dots.Count; i++)
                dots[i].Color = Color.FromHex(i == page ? "#3FA9F5" : "#FFFFFF");
        };
    }

    private SceneObject Put(string template, float x, float y)
    {
        var thing = ContentPack.Load<ObjectTemplate>("Widgets/" + template)!.Instantiate(parent: _stage.Canvas.Transform);
        thing.Get<UiRect>()!.AnchoredPosition = new Vector2(x, y);
        return thing;
    }

    /// <summary>Puts a button into one of the states, by what a pointer would tell it.</summary>
    private sealed class Pose : ScriptComponent
    {
        public int State { get; set; }

        protected override void Begin()
        {
            var button = Get<TeacherDashboardButton>()!;
            var pointer = new PointerEvent { Pressed = SceneObject };
            if (State is 1 or 2)
                button.OnPointerEnter(pointer);
            if (State == 2)
                button.OnPointerDown(pointer);
            if (State == 3)
                button.Interactable = false;
        }
    }

    /// <summary>Has a button explain itself.</summary>
    private sealed class Asked : ScriptComponent
    {
        protected override void Begin() => Get<TeacherDashboardButton>()!.OnPointerDown(new PointerEvent { Button = 1 });
    }

    /// <summary>Switches the first tab on, once all of them have joined their group.</summary>
    private sealed class FirstTab : ScriptComponent
    {
        protected override void Begin() => GetBelow<TabControl>()[0].isOn = true;
    }
}
