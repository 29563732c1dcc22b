namespace WrenfoldTools.Models;

/// <summary>The outline of a <see cref="Patch"/>.</summary>
internal enum PatchForm
{
    Rectangle,
    Oval,

    /// <summary>A smiling line, which is the upper edge of <see cref="OpenMouth"/>.</summary>
    Smile,
    OpenMouth,

    /// <summary>The tongue within <see cref="OpenMouth"/>.</summary>
    Tongue,
}
