using System;
using System.Collections.Generic;
using System.Text;
using System.Text.RegularExpressions;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Engine.WebView;

namespace Client.TeacherPlatform;

/// <summary>Makes the links in a text clickable. Web addresses open in the browser.</summary>
public sealed partial class TextClickHandler : ScriptComponent, IPointerClick, IPointerEnter, IPointerExit
{
    private const string LinkFormat = "<link=\"{0}\">{1}</link>";
    private const int VerticesPerCharacter = 4;

    public static readonly string[] URLPrefixes = ["http://", "https://", "www.", "ftp."];

    private bool _isHovering;
    private int _storedIndex;
    private Camera? _camera;
    private UiCanvas? _canvas;
    private TeacherDashboardText? _text;

    /// <summary>Raised with the index of the clicked link.</summary>
    public event Action<int>? OnLinkClicked;

    /// <summary>Whether web addresses open in the browser. Switch it off for texts with user-defined names, which may look like addresses.</summary>
    public bool OpensAddresses { get; set; } = true;

    public TeacherDashboardText Text => _text ??= Get<TeacherDashboardText>()!;

    /// <summary>Sets a text that already contains link tags.</summary>
    public void SetLink(string text) => Text.Text = text;

    /// <summary>Sets a text and turns all of it into one link.</summary>
    public void SetLinkAuto(string text, bool shouldUnderline) =>
        Text.Text = string.Format(LinkFormat, 0, shouldUnderline ? $"<u>{text}</u>" : text);

    /// <summary>Sets a text with link tags, and replaces each link's id by the text that it shows. Not used at present.</summary>
    public void SetLinkAuto(string text) => Text.Text = Link().Replace(text, "<link=\"$2\">$2</link>");

    /// <summary>Sets a row of links with a separator between them. Not used at present.</summary>
    public void InitializeLinks(string separatorText, string[] links)
    {
        var text = new StringBuilder();
        for (var i = 0; i < links.Length; i++)
        {
            if (i > 0)
                text.Append($" {separatorText} ");
            text.AppendFormat(LinkFormat, i, links[i]);
        }

        Text.Text = text.ToString();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_canvas == null)
            SetCanvas();
        var index = Text.LinkAt(Pointer.Position, _camera ?? GameCanvas.PlatformCamera);
        if (index < 0)
            return;
        var linkText = Text.Links[index].Text.Trim();
        if (OpensAddresses && Array.Exists(URLPrefixes, prefix => linkText.StartsWith(prefix, StringComparison.OrdinalIgnoreCase)))
            WebView.OpenURL(WithScheme(linkText));
        OnLinkClicked?.Invoke(index);
    }

    public void OnPointerEnter(PointerEvent pointer) => _isHovering = true;

    public void OnPointerExit(PointerEvent pointer) => _isHovering = false;

    /// <summary>Colours the link under the pointer. If that link was the last to be coloured, removes the colour instead. Not used at present.</summary>
    /// <remarks>Until a link has been coloured, the first one counts as the last to be coloured.</remarks>
    public void Refresh()
    {
        if (!_isHovering)
            return;
        var index = Text.LinkAt(Pointer.Position, GameCanvas.PlatformCamera);
        RestoreColour();
        if (index < 0 || index == _storedIndex)
            return;
        _storedIndex = index;
        SetLinkToColor(index, TeacherPlatformColours.Text.RDLightPurple);
    }

    /// <summary>Not used at present.</summary>
    public void RestoreColour()
    {
        Text.Color = TeacherPlatformColours.Text.RDDarkGrey;
        Text.MarkChanged();
    }

    /// <summary>Colours the characters of a link. Not used at present.</summary>
    /// <returns>For each character, the previous vertex colours of its mesh.</returns>
    public List<Color[]> SetLinkToColor(int linkIndex, Color color)
    {
        var before = new List<Color[]>();
        var link = Text.Links[linkIndex];
        for (var i = link.First; i < link.First + link.Length; i++)
        {
            var character = Text.Characters[i];
            var colors = Text.VertexColors;
            before.Add((Color[])colors.Clone());
            if (character.IsVisible)
                colors.AsSpan(character.FirstVertex, VerticesPerCharacter).Fill(color);
        }

        Text.UploadColors();
        return before;
    }

    public void SetCanvas()
    {
        _canvas = Text.Canvas;
        _camera = _canvas?.Camera;
    }

    protected override void Removed() => OnLinkClicked = null;

    private static string WithScheme(string address)
    {
        if (address.StartsWith("www", StringComparison.OrdinalIgnoreCase))
            return "https://" + address;
        return address.StartsWith("ftp.", StringComparison.OrdinalIgnoreCase) ? "ftp://" + address : address;
    }

    [GeneratedRegex("<link=(.*?)>(.*?)</link>")]
    private static partial Regex Link();
}
