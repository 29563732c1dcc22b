using System.Numerics;

namespace GameEngine;

/// <summary>The settings on which the layout of a text in its box depends.</summary>
/// <param name="Margin">The margins inside the box: left, top, right and bottom.</param>
/// <param name="LineSpacing">The additional distance between lines, in em.</param>
/// <param name="ParagraphSpacing">The further distance between paragraphs, in em.</param>
/// <param name="Unit">The length of one unit of font size in the text's space.</param>
/// <param name="Size">The font size, unless it is chosen automatically.</param>
/// <param name="AutoSize">Whether the largest size at which the text fits is chosen.</param>
/// <param name="IsBalanced">Whether the lines of a paragraph become about equally long.</param>
internal readonly record struct TextSettings(
    Rect Box, Vector4 Margin, UiAlignment Alignment, bool Wraps, float LineSpacing, float ParagraphSpacing, float Unit,
    float Size, bool AutoSize, float MinSize, float MaxSize,
    bool IsBalanced = false);
