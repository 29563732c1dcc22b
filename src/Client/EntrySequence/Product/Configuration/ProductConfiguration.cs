using Client.Account;

namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of an edition. Some of them depend on the signed-in account.</summary>
public abstract class ProductConfiguration
{
    /// <summary>Whether the view takes the window's aspect ratio, within limits, instead of the reference one.</summary>
    public abstract bool IsFullScreen { get; }

    /// <summary>Whether 2D activities begin and end with a fade. No edition uses this at present.</summary>
    public virtual bool FadeIn2DActivities => false;

    /// <summary>Whether digital activities offer another round at their end.</summary>
    public virtual bool DigitalActivitiesPromptForRestart => false;

    /// <summary>Whether the characters take part in dialogues.</summary>
    public virtual bool UseDialogueSystem => false;

    public abstract string ProductName { get; }

    public abstract IProductFactory Factory { get; }

    public bool DisableMyLessons => HasFlag("DisableMyLessons");

    public bool DisableLibrary => HasFlag("DisableLibrary");

    public bool CanPrint => false;

    public bool MiniReportEnabledInCommonUI => true;

    private static bool HasFlag(string flag) => Pellora.BaseService!.ProductFlags.HasFlag(flag);
}
