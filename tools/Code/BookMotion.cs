namespace WrenfoldTools.Code;

/// <summary>What something does while a page of a topic book is read.</summary>
public enum BookMotion
{
    /// <summary>It is there from the start and hops when its turn comes.</summary>
    Hop,
    Still,

    /// <summary>It comes in from the nearer side.</summary>
    Enter,
    Leave,
    Fall,

    /// <summary>It comes flying from the left and hovers.</summary>
    Fly,

    /// <summary>It pops up; several things do so one by one, at the pace of counting.</summary>
    Appear,

    /// <summary>It sinks out of sight behind what it stands at.</summary>
    Hide,
}
