namespace WrenfoldTools.Models;

/// <summary>The outline of a <see cref="Patch"/>.</summary>
internal enum PatchForm
{
    Rectangle,
    Oval,

    /// <summary>The line of a smiling mouth, which is also the upper edge of <see cref="OpenMouth"/>.</summary>
    Smile,

    /// <summary>The thicker line of a smiling mouth that never opens.</summary>
    BoldSmile,

    /// <summary>The dark inside of a mouth.</summary>
    OpenMouth,

    /// <summary>The tongue within <see cref="OpenMouth"/>.</summary>
    Tongue,
}
