namespace WrenfoldTools.Content;

/// <summary>The kinds of source files. Each takes precedence over those before it.</summary>
internal enum SourceKind
{
    /// <summary>A generated file for an asset that nobody has made yet.</summary>
    Placeholder,

    /// <summary>A file that a step of the build made from others.</summary>
    Generated,

    /// <summary>A file on disk.</summary>
    Written,
}
