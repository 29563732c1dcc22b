using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>Draws the debug menu: a column of page elements, nine at a time, above a footer row.</summary>
/// <remarks>Sizes are in units of an 800 x 600 screen. A pressed button only stores its action, which the controller runs after the drawing.</remarks>
public sealed partial class MenuDrawer : ScriptComponent
{
    public const int ButtonsPerPage = 9;

    internal const float ReferenceWidth = 800;
    internal const int FontSize = 16;

    internal static readonly Color TextColor = new(0.8f, 0.8f, 0.8f);

    private const float ReferenceHeight = 600;
    private const float ElementWidth = 275;
    private const float ElementHeight = 58;
    private const float TextEntryHeight = 60;
    private const int GradientHeight = 32;

    // The area of a slider and its thickness in a page element, as shares of the box around it.
    private const float TrackWidth = 0.8f;
    private const float TrackHeight = 0.6f;
    private const float SliderThickness = 0.3f;

    /// <summary>A field, because the status line creates the style through a reference on first use.</summary>
    internal GuiStyle? _guiStyleAssetBundleText;

    private readonly List<NavigationState> _navigationHistory = [];
    private MenuState _state = WrenfoldApp.IsWorld ? MenuState.Default : MenuState.TeacherPlatform;
    private GuiStyle _guiStyle = null!;
    private float _scaleX;
    private float _scaleY;

    public static MenuDrawer? Instance { get; private set; }

    public static bool ShowIntelligenceSlider { get; set; }

    public Texture ButtonNormalBG { get; private set; } = null!;

    public Texture ButtonActiveBG { get; private set; } = null!;

    /// <summary>Whether the pointer was over a menu element in this pass.</summary>
    public bool HasInput { get; set; }

    /// <summary>The index of the group of nine elements that is showing.</summary>
    public int _page { get; set; }

    /// <summary>The speed step: the game runs at two to this power times its normal speed.</summary>
    public int timeScale { get; set; }

    /// <summary>The action of the button that was pressed in this pass.</summary>
    public Action? _callback { get; set; }

    /// <summary>The number of elements counted in this pass, whether they are showing or not.</summary>
    public int _buttonsDrawnThisFrame { get; private set; }

    /// <summary>The open menu page. Setting it always adds an entry to the back history.</summary>
    public MenuState State
    {
        get => _state;
        set
        {
            _navigationHistory.Add(new NavigationState(_page, _state));
            _state = value;
            _page = 0;
        }
    }

    public bool CanGoBack => _navigationHistory.Count > 0;

    public int BackCount => _navigationHistory.Count;

    public void Setup()
    {
        Instance?.Destroy();
        Instance = this;
        SetupGradients();
    }

    public void Draw()
    {
        _buttonsDrawnThisFrame = 0;
        UpdateGuiSize();
        DebugMenuItems.DrawDebugText();
        DrawFooterButton(0, "Debug", () => DebugMenuController.DebugMenuEnabled = !DebugMenuController.DebugMenuEnabled, Key.BackQuote);
        if (!DebugMenuController.DebugMenuEnabled)
            return;
        DebugMenuItems.Draw();
        DrawPagesButtonIfNeeded();
    }

    public void NavigateBack()
    {
        (_page, _state) = _navigationHistory[^1];
        _navigationHistory.RemoveAt(_navigationHistory.Count - 1);
    }

    /// <summary>Makes the next element start a new group of nine.</summary>
    public void NextPage() => _buttonsDrawnThisFrame = PageCount() * ButtonsPerPage;

    /// <summary>Draws a button in the column. The number key of its position presses it too.</summary>
    public void DrawButton(string text, Action action)
    {
        var key = Key.Digit1 + _buttonsDrawnThisFrame % ButtonsPerPage;
        if (NextElement(ElementHeight) is { } rect)
            DrawButton(text, action, rect, key);
    }

    public void DrawButton(string text, Action action, bool enabled)
    {
        Gui.Enabled = enabled;
        DrawButton(text, action);
        Gui.Enabled = true;
    }

    public void DrawButton(string text, Action action, Rect rect, Key? key)
    {
        NotePointer(rect);
        // The press must not reach the game's buttons under the menu.
        if (HasInput && Gui.Event.Type == GuiEventType.MouseDown)
            DebugMenuInputHelper.GetInstance().DisableAllButtonsTemporary();

        var isKeyPressed = Gui.Enabled && Gui.Event.Type == GuiEventType.KeyDown && Gui.Event.Key == key;
        if (Gui.Button(rect, text, _guiStyle) || isKeyPressed)
            _callback = action;
    }

    public void DrawToggle(string text, bool value, Action<bool> onSetValue) => DrawButton(ToggleLabel(text, value), () => onSetValue(!value));

    public void DrawSlider(string name, int min, int max, ref int value)
    {
        if (NextElement(ElementHeight) is not { } box)
            return;
        value = (int)DrawSliderInBox(name, box, TrackIn(box, top: 1 / 9f), box.Height * SliderThickness, value, min, max);
    }

    /// <returns>The text as edited in this pass.</returns>
    public string DrawTextEntry(string text)
    {
        if (NextElement(TextEntryHeight) is not { } rect)
            return text;
        NotePointer(rect);
        return Gui.TextField(rect, text, _guiStyle);
    }

    /// <summary>Returns the place of a slider in its box.</summary>
    /// <param name="top">The distance from the top of the box, as a share of its height.</param>
    private static Rect TrackIn(Rect box, float top) =>
        new(box.X + box.Width * (1 - TrackWidth) / 2, box.Y + box.Height * top, box.Width * TrackWidth, box.Height * TrackHeight);

    private static string ToggleLabel(string text, bool value) => (value ? "✔" : "✘") + text;

    private static Texture NewGradient(Color a, Color b)
    {
        var texture = new Texture(1, GradientHeight, "Debug Menu Gradient");
        for (var row = 0; row < GradientHeight; row++)
            texture.SetPixel(0, row, Color.Lerp(a, b, row / (GradientHeight - 1f)));
        texture.Apply();
        return texture;
    }

    private void SetupGradients()
    {
        ButtonNormalBG = NewGradient(new Color(0, 0.3f, 0.8f, 0.8f), new Color(0.2f, 0.5f, 1, 0.8f));
        ButtonActiveBG = NewGradient(new Color(0, 0.15f, 0.4f, 0.8f), new Color(0.1f, 0.25f, 0.5f, 0.8f));
        _guiStyle = new GuiStyle
        {
            Normal = new GuiStyleState { Background = ButtonNormalBG, TextColor = TextColor },
            Pressed = new GuiStyleState { Background = ButtonActiveBG, TextColor = TextColor },
            Alignment = UiAlignment.MiddleCentre,
            WordWrap = true,
        };
    }

    private void UpdateGuiSize()
    {
        _scaleX = Window.Width / ReferenceWidth;
        _scaleY = Window.Height / ReferenceHeight;
        _guiStyle.FontSize = (int)(_scaleX * FontSize);
    }

    private int PageCount() => (_buttonsDrawnThisFrame + ButtonsPerPage - 1) / ButtonsPerPage;

    /// <summary>Counts an element and reserves its place in the column; null if it is not among the nine that are showing.</summary>
    private Rect? NextElement(float height)
    {
        var index = _buttonsDrawnThisFrame++;
        if (index / ButtonsPerPage != _page)
            return null;

        // The height includes the column's gap; otherwise the ninth element would cover the footer.
        var width = Math.Min(_scaleX * ElementWidth, Window.Width / 4);
        return Gui.Reserve(new Vector2(width, _scaleY * height - Gui.ColumnGapPixels));
    }

    private void NotePointer(Rect rect) => HasInput |= rect.Contains(Gui.Event.Pointer);

    private float DrawSliderInBox(string text, Rect box, Rect track, float trackHeight, float value, float min, float max)
    {
        NotePointer(box);
        Gui.Box(box, text, _guiStyle);
        Gui.Skin.HorizontalSlider.FixedHeight = trackHeight;
        Gui.Skin.HorizontalSliderThumb.FixedHeight = trackHeight;
        return Gui.HorizontalSlider(track, value, min, max);
    }
}
