using System.Numerics;

namespace GameEngine;

/// <summary>How a text is to stand in its box.</summary>
/// <param name="Margin">Left, top, right, bottom.</param>
/// <param name="LineSpacing">Added between lines, in em.</param>
/// <param name="ParagraphSpacing">Added between paragraphs, in em.</param>
/// <param name="Unit">The length of one unit of font size in the text's space.</param>
/// <param name="IsBalanced">Whether the lines of a paragraph become about equally long.</param>
internal readonly record struct TextSettings(
    Rect Box, Vector4 Margin, UiAlignment Alignment, bool Wraps, float LineSpacing, float ParagraphSpacing, float Unit,
    float Size, bool AutoSize, float MinSize, float MaxSize,
    bool IsBalanced = false);
