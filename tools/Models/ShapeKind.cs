namespace WrenfoldTools.Models;

internal enum ShapeKind
{
    /// <summary>A ball, or an egg when it is stretched.</summary>
    Ball,

    /// <summary>A tapering rod with round ends.</summary>
    Limb,

    /// <summary>An upright cylinder with a round rim.</summary>
    Drum,

    /// <summary>A box with round edges.</summary>
    Block,

    /// <summary>A lying ring.</summary>
    Ring,

    /// <summary>A flat strip with round ends, for paths.</summary>
    Way,
}
