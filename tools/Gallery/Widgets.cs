/*
 * Loads widget templates onto one stage and puts them into the states to be shown, without a real
 * pointer. AddWidget creates and places a widget, and Build or AddPager then sets it up. The
 * helper components StateSetter and TooltipOpener wait for Begin before they call the pointer
 * handlers of the button on their own object. The stage must exist before the first AddWidget,
 * which uses its canvas as the parent.
 */
using System.Numerics;
using Client.EntrySequence;
using Client.Localisation;
using Client.UiExtensions;
using EngineWidgets;
using GameEngine;
using Tech.Localisation;

namespace Gallery;

/// <summary>The program's widgets: buttons and toggles in each of their states, a tooltip, tabs, a pager, filters and a marquee.</summary>
public sealed class Widgets : GalleryScene
{
    private static readonly string[] States = ["at rest", "hovered", "pressed", "disabled"];

    private InterfaceStage _stage = null!;

    public override float ShotAfter => 0.9f;

    public override void Build()
    {
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        _stage = new InterfaceStage("#BFE6FA");
        SetupApplicationSequence.HookIntoFrames();
        for (var i = 0; i < States.Length; i++)
        {
            // Gives columns at -420, -140, 140 and 420, which are centred on the stage.
            var x = i * 280 - 420;
            _stage.AddText(States[i], x, 366, 200, 30, 22);
            // State is assigned after Add has returned, which is why StateSetter reads it in Begin
            // and not when it is created.
            AddWidget("Button", x, 300).Add<StateSetter>().State = States[i];
            AddWidget("RoundButton", x - 68, 196).Add<StateSetter>().State = States[i];
            var toggle = AddWidget("Toggle", x + 54, 200);
            // Toggles in odd columns are on, so "hovered" and "disabled" show the on state, and
            // the other two show the off state.
            toggle.Get<TeacherDashboardToggle>()!.SetToggleState(i % 2 == 1);
            toggle.Add<StateSetter>().State = States[i];
        }

        AddWidget("RoundButton", 455, -10).Add<TooltipOpener>();
        AddWidget("TabBar", -180, 56).GetBelow<TabControl>()[0].isOn = true;
        AddPager(-300, -190);
        AddWidget("TeacherPlatform/FilterChips", 270, -150).GetBelow<TeacherDashboardToggle>()[1].SetToggleState(true);
        AddWidget("Marquee", 200, -290);
    }

    private void AddPager(float x, float y)
    {
        var pager = AddWidget("Pager", x, y);
        var snap = pager.Find("View")!.Get<ScrollRectSnap>()!;
        pager.Find("Left")!.Get<TeacherDashboardButton>()!.OnClick += snap.Left;
        pager.Find("Right")!.Get<TeacherDashboardButton>()!.OnClick += snap.Right;
        var dots = pager.Find("Dots")!.GetBelow<UiImage>();
        // The event tells the new page but not the previous one, so all dots are coloured again.
        // Dots must be in the order of the pages, as the page number is the index of its dot.
        snap.OnSnapped += page =>
        {
            for (var i = 0; i < dots.Count; i++)
                dots[i].Color = Color.FromHex(i == page ? "#3FA9F5" : "#FFFFFF");
        };
    }

    private SceneObject AddWidget(string template, float x, float y)
    {
        // The name is a path below "Widgets/" and may contain folders. The template must exist and
        // have a UiRect at its root, or this method fails.
        var sceneObject = ContentPack.Load<ObjectTemplate>("Widgets/" + template)!.Instantiate(parent: _stage.Canvas.Transform);
        sceneObject.Get<UiRect>()!.AnchoredPosition = new Vector2(x, y);
        return sceneObject;
    }

    /// <summary>Shows a button in one of the <see cref="States"/>, by sending it pointer events or disabling it.</summary>
    private sealed class StateSetter : ScriptComponent
    {
        /// <summary>One of <see cref="States"/>.</summary>
        public string State { get; set; } = "";

        protected override void Begin()
        {
            var button = Get<TeacherDashboardButton>()!;
            var pointer = new PointerEvent { Pressed = SceneObject };
            // A pressed button is entered first, as with a real pointer, so "pressed" passes both
            // checks. "at rest" passes none and leaves the button as it was loaded.
            if (State is "hovered" or "pressed")
                button.OnPointerEnter(pointer);
            if (State == "pressed")
                button.OnPointerDown(pointer);
            if (State == "disabled")
                button.Interactable = false;
        }
    }

    /// <summary>Opens the tooltip of a button with a right click.</summary>
    private sealed class TooltipOpener : ScriptComponent
    {
        protected override void Begin() => Get<TeacherDashboardButton>()!.OnPointerDown(new PointerEvent { Button = 1 });
    }
}
