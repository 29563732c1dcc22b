using System;
using System.Collections.Generic;
using System.IO;
using Client.GameData.Common;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Checks each row of the catalogue of outfits: without the catalogue the program doesn't start.</summary>
public sealed class OutfitCheckStep : IContentStep
{
    public string Name => "outfits";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == $"assets/{OutfitData.OutfitsGameDataFile}.json" ? file : null;

    public void Run(ContentContext context)
    {
        var catalogue = JObject.Parse(context.ReadText(context.File));
        List<OutfitData> outfits = [];
        foreach (var row in catalogue["outfits"] ?? new JArray())
        {
            Report(row, OutfitData.ValidateAndCreate(row.ToObject<OutfitData.Buffer>()!, context.File, outfits, out var error), outfits, error);
        }

        List<OutfitDataDeal> deals = [];
        foreach (var row in catalogue["deals"] ?? new JArray())
        {
            Report(row, OutfitDataDeal.ValidateAndCreate(row.ToObject<OutfitDataDeal.Buffer>()!, context.File, deals, out var error), deals, error);
        }

        if (context.Problems.Count == 0)
            InstallAsTheProgramDoes(context);

        void Report<T>(JToken row, T? entry, List<T> entries, string? error) where T : class
        {
            if (entry != null)
                entries.Add(entry);
            else
                context.Problem(context.File, ((IJsonLineInfo)row).LineNumber, (string?)row["Type"] ?? "", error!);
        }
    }

    /// <summary>Finds what rows of a sheet may lack but the program needs: each column, a small price, and an icon for each outfit.</summary>
    private static void InstallAsTheProgramDoes(ContentContext context)
    {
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
