using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace GameEngine;

/// <summary>The base class of texts, with markup for colours, sizes, links and inline pictures.</summary>
/// <remarks>
/// Tags: <c>b</c>, <c>u</c>, <c>color=</c>, <c>#RRGGBB</c>, <c>size=N%</c>, <c>sprite index=N</c>, <c>voffset=</c>, <c>indent=</c>, <c>link=</c>.
/// They can be closed in any order. Unknown tags are shown as text.
/// </remarks>
public abstract class RichText : UiGraphic, IUiMeasured
{
    /// <summary>The maximum text length; longer texts are truncated.</summary>
    internal const int MaxTextLength = 16_000;

    /// <summary>The greatest extent of a character that <see cref="MaxOverhang"/> allows for, in em. Markup must not enlarge long texts further.</summary>
    private const int MaxCharacterEm = 2;

    private const string OwnSuffix = " (Instance)";

    private readonly TextBlock _block = new();
    private readonly TextMesh _mesh = new();

    private float _fontSize = 36;
    private Material? _fontMaterial;
    private bool _ownsMaterial;
    private bool _textChanged = true;
    private bool _layoutChanged = true;
    private Rect _layoutArea;

    /// <summary>Raised in every frame after the layout of the UI and before rendering, even if no text has changed.</summary>
    public static event Action? Rebuilt;

    [AllowNull]
    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value)
                return;
            field = value;
            ChangeText();
        }
    } = "";

    /// <summary>The font; null uses the default font.</summary>
    public Font? Font
    {
        get;
        set
        {
            if (field == value)
                return;
            // The default material changes with the font.
            if (_fontMaterial == DrawnFont.Material)
                _fontMaterial = null;
            field = value;
            ChangeText();
            OnMaterialChanged();
        }
    }

    /// <summary>The font size. With <see cref="AutoSize"/> it is the chosen size, which is kept when automatic sizing is switched off.</summary>
    public float FontSize
    {
        get
        {
            if (AutoSize)
                Refresh();
            return _fontSize;
        }
        set
        {
            if (float.IsFinite(value) && value >= 0)
                ChangeLayout(ref _fontSize, value);
        }
    }

    /// <summary>Whether the text uses the largest size at which it fits its box without breaking a word.</summary>
    public bool AutoSize
    {
        get;
        set
        {
            if (field && !value)
                Refresh();
            ChangeLayout(ref field, value);
        }
    }

    public float MinSize { get; set => ChangeLayout(ref field, value); } = 10;

    public float MaxSize { get; set => ChangeLayout(ref field, value); } = 72;

    public bool Bold { get; set => ChangeShaping(ref field, value); }

    /// <summary>The additional distance between lines, in hundredths of the font size.</summary>
    public float LineSpacing { get; set => ChangeLayout(ref field, value); }

    /// <summary>The further distance between paragraphs, in hundredths of the font size. Empty lines do not get it.</summary>
    public float ParagraphSpacing { get; set => ChangeLayout(ref field, value); }

    /// <summary>Whether letter pairs such as "To" are kerned.</summary>
    public bool Kerning { get; set => ChangeShaping(ref field, value); } = true;

    /// <summary>Whether there is room around each letter for the widest outline and shadow, even if the material has none yet.</summary>
    public bool ExtraPadding { get; set => ChangeLayout(ref field, value); }

    /// <summary>Whether long lines are wrapped; otherwise they extend beyond the box.</summary>
    public bool WordWrap { get; set => ChangeLayout(ref field, value); } = true;

    /// <summary>Whether the lines of a wrapped paragraph become about equally long, so that the last one is not a single word.</summary>
    public bool BalancesLines { get; set => ChangeLayout(ref field, value); }

    /// <summary>Whether markup is parsed; input fields show it literally.</summary>
    public bool ReadsTags { get; set => ChangeShaping(ref field, value); } = true;

    public UiAlignment Alignment { get; set => ChangeLayout(ref field, value); } = UiAlignment.UpperLeft;

    /// <summary>The margins inside the rectangle: left, top, right and bottom.</summary>
    public Vector4 Margin { get; set => ChangeLayout(ref field, value); }

    /// <summary>The text's own copy of its material, created on first access.</summary>
    public Material FontMaterial
    {
        get
        {
            if (_ownsMaterial)
                return _fontMaterial!;
            var shared = SharedFontMaterial;
            _fontMaterial = new Material(shared) { Name = shared.Name.EndsWith(OwnSuffix, StringComparison.Ordinal) ? shared.Name : shared.Name + OwnSuffix };
            _ownsMaterial = true;
            OnMaterialChanged();
            return _fontMaterial;
        }
    }

    /// <summary>The material with the style of the letters, which other texts may share.</summary>
    public Material SharedFontMaterial
    {
        get => _fontMaterial ?? DrawnFont.Material;
        set
        {
            if (SharedFontMaterial == value)
                return;
            _fontMaterial = value == DrawnFont.Material ? null : value;
            _ownsMaterial = false;
            OnMaterialChanged();
        }
    }

    /// <summary>The colour of the outline. Setting it gives the text its own material.</summary>
    [NotCopied]
    public Color OutlineColor
    {
        get => SharedFontMaterial.GetColor(TextMaterials.OutlineColor);
        set
        {
            FontMaterial.SetColor(TextMaterials.OutlineColor, value);
            OnMaterialChanged();
        }
    }

    /// <summary>The width of the outline in em, up to 0.15. Setting it gives the text its own material.</summary>
    [NotCopied]
    public float OutlineWidth
    {
        get => SharedFontMaterial.GetFloat(TextMaterials.OutlineWidth);
        set
        {
            FontMaterial.SetFloat(TextMaterials.OutlineWidth, value);
            OnMaterialChanged();
        }
    }

    /// <summary>The number of characters shown, counting spaces but not tags; int.MaxValue shows all. It does not affect the layout.</summary>
    public int VisibleCharacters
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Redraw();
        }
    } = int.MaxValue;

    /// <summary>The height of the lines that contain visible characters.</summary>
    public float RenderedHeight => Block.HeightOf(VisibleCharacters);

    /// <summary>The bounds of all letters in the text's own space, including the margins for outlines and shadows.</summary>
    public Bounds MeshBounds
    {
        get
        {
            Refresh();
            return _mesh.Bounds;
        }
    }

    /// <summary>The colours of the text's vertices, four for each letter. Changes take effect with <see cref="UploadColors"/>.</summary>
    public Color[] VertexColors
    {
        get
        {
            Refresh();
            return _mesh.Colors;
        }
    }

    /// <summary>The positions of all characters: one for each <c>char</c> of the text without its tags, and one for each inline picture.</summary>
    public IReadOnlyList<TextCharacter> Characters => Block.Characters;

    public IReadOnlyList<TextWord> Words => Block.Words;

    public IReadOnlyList<TextLine> Lines => Block.Lines;

    public IReadOnlyList<TextLink> Links => Block.Tagged.Links;

    internal override Material? DrawnMaterial => _fontMaterial == null ? Material : TextMaterials.DrawnFor(_fontMaterial);

    /// <summary>An upper bound on the text's extent: the combined size of its characters, and of one more for the outline and the shadow.</summary>
    internal override float? MaxOverhang =>
        Get<UiMeshEffect>() == null ? (Text.Length + 1) * MaxCharacterEm * Unit * (AutoSize ? MaxSize : _fontSize) : null;

    /// <summary>The length of one unit of font size in the text's own space.</summary>
    private protected abstract float Unit { get; }

    /// <summary>The current layout of the text.</summary>
    private TextBlock Block
    {
        get
        {
            Refresh();
            return _block;
        }
    }

    private Font DrawnFont => Font ?? FontLibrary.Default;

    private TextSettings Settings => new(
        UiRect.Rect, Margin, Alignment, WordWrap, LineSpacing / 100, ParagraphSpacing / 100, Unit, _fontSize, AutoSize, MinSize, MaxSize,
        BalancesLines);

    /// <summary>Escapes the tags in an untrusted text, so that they are shown literally.</summary>
    public static string Escape(string text) => text.Replace("<", "<" + TagReader.EscapeMark);

    /// <summary>Marks the text to be rebuilt before the next frame is rendered, which discards custom vertex colours.</summary>
    public void MarkChanged() => ChangeText();

    /// <summary>Returns the index of the link at a screen point, or -1.</summary>
    /// <param name="screenPoint">The point in pixels.</param>
    /// <param name="camera">The camera that draws the canvas; null for an overlay canvas.</param>
    public int LinkAt(Vector2 screenPoint, Camera? camera) =>
        UiRect.ScreenToLocal(screenPoint, camera) is { } point ? Block.LinkAt(point) : -1;

    /// <summary>Applies changes to <see cref="VertexColors"/>.</summary>
    public void UploadColors() => Redraw();

    /// <summary>Reports the width of the longest line, and the height needed at the current width.</summary>
    UiMeasure IUiMeasured.Measure(int axis)
    {
        ReadIfChanged();
        // Measuring reuses the text's layout, so it must be rebuilt afterwards.
        _layoutChanged = true;
        var width = axis == 0 ? float.PositiveInfinity : UiRect.Size.X - Margin.X - Margin.Z;
        var size = _block.Measure(width, Settings) + new Vector2(Margin.X + Margin.Z, Margin.Y + Margin.W);
        return new UiMeasure(0, size[axis], -1);
    }

    /// <summary>Returns the caret position before a character, or after the last one, on the baseline.</summary>
    internal Vector2 CaretAt(int character) => Block.CaretAt(character, Settings);

    /// <summary>Returns the index of the character before which the caret is nearest to a point in the text's space.</summary>
    internal int CaretNearestTo(Vector2 point) => Block.CaretNearestTo(point);

    internal static void RaiseRebuilt() => SafeEvents.Raise(Rebuilt);

    protected internal override void Fill(List<UiVertex> triangles)
    {
        Refresh();
        // The new layout is about to be written into this shape.
        Shape.IsStale = false;
        _mesh.Recolour(_block, Color);
        _mesh.AddTo(triangles, VisibleCharacters, SharedFontMaterial);
    }

    /// <summary>Updates the layout and the vertices of the text.</summary>
    private protected void RefreshShape()
    {
        Refresh();
        if (Shape.IsStale)
            Shape.Update(this);
    }

    private protected virtual void OnMaterialChanged() => Redraw();

    /// <summary>Updates the layout if the text, its settings or its rectangle have changed.</summary>
    private void Refresh()
    {
        ReadIfChanged();
        var area = UiRect.Rect;
        if (!_layoutChanged && _layoutArea == area)
            return;
        _layoutChanged = false;
        _layoutArea = area;
        _block.Arrange(Settings);
        _fontSize = _block.Size;
        _mesh.Build(_block, Color, ExtraPadding);
        Redraw();
    }

    private void ReadIfChanged()
    {
        if (!_textChanged)
            return;
        _textChanged = false;
        _layoutChanged = true;
        var text = Text.AsSpan();
        if (text.Length > MaxTextLength)
        {
            EngineLog.Warning($"{Name}: a text of {text.Length} characters was truncated after {MaxTextLength}.");
            text = text[..MaxTextLength];
        }

        _block.Read(text, DrawnFont, ReadsTags, Bold, Kerning);
    }

    private void ChangeText()
    {
        _textChanged = true;
        Redraw();
        UiRect.RequestLayout();
    }

    private void ChangeShaping(ref bool field, bool value)
    {
        if (field == value)
            return;
        field = value;
        ChangeText();
    }

    private void ChangeLayout<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _layoutChanged = true;
        Redraw();
        UiRect.RequestLayout();
    }
}
