using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the templates that present the words of a letter: the picture of a word on a card, which moves as suits the word.</summary>
internal sealed class WordCards
{
    /// <summary>The table of the movements: the name of a controller and the words that it is for.</summary>
    private const string Table = "rules/presents.tsv";

    private const string ControllerFolder = "Activities/AlphabetPhonics/Alphabet/";
    private const string DefaultController = "Swing";

    private const float HeightMetres = 1.2f;
    private const float DepthMetres = 0.4f;

    private readonly WordPictures _pictures;
    private readonly Dictionary<string, string> _controllersByWord = [];

    public WordCards(ContentContext context)
    {
        _pictures = new WordPictures(context);
        foreach (var (number, cells) in TableLines.Read(context, Table))
        {
            if (cells is not [var controller, var words])
                throw new ContentException("a line is a controller, a tab and its words", Table, number);
            foreach (var word in words.Split(' '))
            {
                if (!_controllersByWord.TryAdd(word, controller))
                    throw new ContentException($"the word \"{word}\" occurs twice", Table, number);
            }
        }
    }

    public JObject Write(string name, string word)
    {
        var picture = _pictures.Match(word) ?? throw new ContentException($"there is no picture of \"{word}\"", KeyTable.File, place: name);
        var middle = new Vector3(0, HeightMetres / 2, 0);
        var animator = new JObject
        {
            ["type"] = nameof(Animator),
            ["controller"] = ControllerFolder + _controllersByWord.GetValueOrDefault(word, DefaultController),
        };
        var collider = new JObject
        {
            ["type"] = nameof(BoxCollider),
            ["centre"] = JsonVectors.Rounded(middle),
            ["size"] = JsonVectors.Rounded(new Vector3(HeightMetres, HeightMetres, DepthMetres)),
        };
        var card = new JObject
        {
            ["name"] = "Card",
            // World objects face along z, but sprites are visible from the other side.
            ["rotation"] = new JArray(0, 180, 0),
            ["position"] = JsonVectors.Rounded(middle),
            ["scale"] = float.Round(HeightMetres / VectorStep.SpriteMetres, 3),
            ["components"] = new JArray(new JObject { ["type"] = nameof(SpriteRenderer), ["sprite"] = picture, ["sharedMaterial"] = "Looks/Sticker" }),
        };
        return new JObject { ["name"] = name, ["components"] = new JArray(animator, collider), ["children"] = new JArray(card) };
    }
}
