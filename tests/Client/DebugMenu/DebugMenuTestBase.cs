using System.Collections.Generic;
using System.Numerics;
using Client;
using Client.EntrySequence;
using Client.UIs.DebugMenu;
using GameEngine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.DebugMenu;

/// <summary>Base of tests that use the debug menu with the real pointer and keys.</summary>
public abstract class DebugMenuTestBase : EndToEndTestBase
{
    protected static MenuDrawer Drawer => MenuDrawer.Instance!;

    /// <summary>Starts a debug build and opens its menu.</summary>
    protected void OpenMenu(Product product)
    {
        Start(product, BuildConfiguration.Debug);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        PressKey(Key.BackQuote);
    }

    /// <summary>The buttons that are painted now, with the labelled sliders and text fields, which look like buttons.</summary>
    /// <remarks>Those of the page are in order from top to bottom. A text field that is being edited is left out.</remarks>
    protected List<MenuButton> Buttons()
    {
        Frames(2);
        var buttons = new List<MenuButton>();
        foreach (var box in GuiModule.Current.Canvas.Boxes)
        {
            if (box.Background == Drawer.ButtonNormalBG && box.Text is { } text)
                buttons.Add(new MenuButton(text.Characters, box.Area, IsEnabled: box.Color == Color.White));
        }

        return buttons;
    }

    protected List<string> Labels() => Buttons().ConvertAll(static button => button.Label);

    protected void Press(params string[] labels)
    {
        foreach (var label in labels)
            Tap(Assert.Single(Buttons(), button => button.Label == label).ScreenCentre);
    }

    protected void PressKey(Key key)
    {
        InputFeed.Key(key);
        Frames(3);
    }

    /// <summary>A button of the debug menu as it was painted.</summary>
    protected sealed record MenuButton(string Label, Rect Area, bool IsEnabled)
    {
        /// <summary>The centre in the pointer's coordinates, whose y axis points up. That of the menu points down.</summary>
        public Vector2 ScreenCentre => Area.Centre with { Y = Window.Height - Area.Centre.Y };

        public bool IsInFooter => Area.Y + Area.Height >= Window.Height - 1;
    }
}
