namespace WrenfoldTools.Content;

/// <summary>The stages of a content build, in their order. The steps of a stage run in parallel, and see only the results of earlier stages.</summary>
public enum ContentStage
{
    /// <summary>Generates source files: placeholders, and files that are converted from other sources. Also builds models.</summary>
    /// <remarks>Models need no generated file. They keep all cores busy during the longest generator, which takes several seconds.</remarks>
    Recipes,

    /// <summary>Builds assets from sources alone: figures, animations, pictures, sounds, fonts and lessons.</summary>
    Assets,

    /// <summary>Renders models as pictures.</summary>
    Portraits,

    /// <summary>Combines rendered and drawn pictures into new ones.</summary>
    Collages,

    /// <summary>Builds assets from other assets: the pictures of books and lessons, icons, and groups of models.</summary>
    Compositions,

    /// <summary>Lists the assets of all earlier stages.</summary>
    Indexes,

    /// <summary>Checks the results of all earlier stages, and adds nothing.</summary>
    Checks,
}
