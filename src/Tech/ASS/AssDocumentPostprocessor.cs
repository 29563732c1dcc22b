using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Tech.ASS;

/// <summary>Finds and updates the ".txt" copies of subtitle scripts. The program loads the copies, because ".ass" files do not become assets.</summary>
public static class AssDocumentPostprocessor
{
    public const string AssDocumentExtension = ".ass";
    public const string TxtDocumentExtension = ".txt";

    /// <summary>Updates the copies of scripts that were written, deleted or moved. Not used at present.</summary>
    public static void OnPostprocessAllAssets(
        string[] importedAssets, string[] deletedAssets, string[] movedAssets, string[] movedFromAssetPaths)
    {
        foreach (var script in Scripts(importedAssets.Concat(movedAssets)))
            File.Copy(script, GetTxtFile(script), overwrite: true);
        // On some systems, deleting a file of a folder that is gone is an error.
        foreach (var copy in Scripts(deletedAssets.Concat(movedFromAssetPaths)).Select(GetTxtFile).Where(File.Exists))
            File.Delete(copy);
    }

    public static string GetTxtFile(string assFile) => Path.ChangeExtension(assFile, TxtDocumentExtension);

    private static IEnumerable<string> Scripts(IEnumerable<string> assets) =>
        assets.Where(static asset => asset.EndsWith(AssDocumentExtension, StringComparison.Ordinal));
}
