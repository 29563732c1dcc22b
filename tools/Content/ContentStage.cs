namespace WrenfoldTools.Content;

/// <summary>The order of the content build. Steps of one stage run side by side and never see each other's results.</summary>
public enum ContentStage
{
    /// <summary>Writes sources that nobody wrote by hand.</summary>
    Recipes,

    /// <summary>Compiles sources that stand for themselves: pictures, models, sounds, fonts.</summary>
    Assets,

    /// <summary>Paints models as pictures, which collages, lessons and books show beside drawn ones.</summary>
    Portraits,

    /// <summary>Puts portraits and drawn things together, also as pictures of words, which lessons and books show.</summary>
    Collages,

    /// <summary>Compiles what refers to assets: templates, scenes, documents.</summary>
    Compositions,

    /// <summary>Lists what all the others made.</summary>
    Indexes,

    /// <summary>Looks at everything and adds nothing.</summary>
    Checks,
}
