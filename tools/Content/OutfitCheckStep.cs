/*
 * Checks the outfit catalogue in two passes. Run first turns each row of "outfits" and then
 * "deals" into an object, collecting the accepted ones and reporting a problem for each rejected
 * one. Only when the context holds no problem does LoadLikeProgram put the whole file through the
 * loading code of OutfitData, whose exceptions become content errors.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Client.GameData.Common;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Checks each row of the outfit catalogue, without which the program does not start.</summary>
public sealed class OutfitCheckStep : IContentStep
{
    public string Name => "outfits";

    public int Version => 13;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == $"assets/{OutfitData.OutfitsGameDataFile}.json" ? file : null;

    public void Run(ContentContext context)
    {
        var catalogue = context.ReadJson(context.File);
        List<OutfitData> outfits = [];
        foreach (var row in catalogue["outfits"] ?? new JArray())
        {
            // The list holds only the rows accepted so far, so a row is checked against earlier
            // rows but not against rejected or later ones.
            var outfit = OutfitData.ValidateAndCreate(Parse<OutfitData.Buffer>(row), context.File, outfits, out var error);
            // A row that is already rejected is null and matches neither bound, so it keeps its
            // own error. A cost of 32767 passes, 32768 does not.
            if (outfit?.Cost is < short.MinValue or > short.MaxValue)
            {
                outfit = null;
                error = "The cost does not fit into 16 bits.";
            }

            AddOrReport(row, outfit, outfits, error);
        }

        List<OutfitDataDeal> deals = [];
        foreach (var row in catalogue["deals"] ?? new JArray())
        {
            var deal = OutfitDataDeal.ValidateAndCreate(Parse<OutfitDataDeal.Buffer>(row), context.File, deals, out var error);
            AddOrReport(row, deal, deals, error);
        }

        // If rows were rejected, their problems already explain an empty list.
        if (context.Problems.Count == 0 && outfits.Count == 0)
            context.Problem(context.File, 0, "outfits", "there is no outfit, and the program does not start without one");
        if (context.Problems.Count == 0)
            LoadLikeProgram(context);

        T Parse<T>(JToken row)
        {
            try
            {
                return row.ToObject<T>()!;
            }
            catch (JsonException fault)
            {
                // A row that cannot be parsed ends the step at once, whereas a rejected row is
                // only reported and the loop goes on.
                throw new ContentException(fault.Message, context.File, row.Line, row.Path);
            }
        }

        void AddOrReport<T>(JToken row, T? entry, List<T> entries, string? error) where T : class
        {
            if (entry != null)
                entries.Add(entry);
            else
                context.Problem(context.File, row.Line, (string?)row["Type"] ?? "", error!);
        }
    }

    /// <summary>Loads the catalogue with the program's own code, to find what the checks of single rows miss, such as absent columns or icons.</summary>
    private static void LoadLikeProgram(ContentContext context)
    {
        // These lists start empty because the load fills its own, independent of the rows accepted
        // in Run.
        var file = new MemoryStream(context.Read(context.File));
        List<OutfitData> outfits = [];
        List<OutfitDataDeal> deals = [];
        try
        {
            OutfitData.Load(file, outfits, deals);
            OutfitData.LoadData(outfits, deals);
        }
        catch (Exception fault)
        {
            throw new ContentException(fault.Message);
        }
    }
}
