///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Learning.ChunkGuidTopicParser.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using Velmont.Curriculum.Data;

namespace Client.Learning;

public static partial class ChunkGuidTopicParser
{
	/// <summary>
	/// Maps each listed topic to the fixed ID of its chunk. The table is generated, so a change
	/// made here by hand is lost when the code is generated again. The entries use the indexer
	/// form, so a topic listed twice would not throw: the later ID would replace the earlier one.
	/// Each ID is parsed when the class is first initialised, and a malformed one would then make
	/// the whole class unusable with a TypeInitializationException. A topic without an entry makes
	/// the indexer throw, so use TryGetValue where that can happen. Finding a topic from an ID
	/// means searching the values.
	/// </summary>
	private static readonly Dictionary<WrenfoldTopic, Guid> ChunkIds = new()
	{
		[WrenfoldTopic.Introductions] = new("f67947da-3ea6-4c4d-ad96-8a7536b4d415"),
		[WrenfoldTopic.Numbers1To6] = new("d3cc1bca-db97-4438-a15f-4d36e0342e9a"),
		[WrenfoldTopic.Animals1] = new("88a7ad62-6c8d-4e3f-8333-05ea08f4bc61"),
		[WrenfoldTopic.Numbers7To12] = new("15372d47-3ed2-4236-81f1-bd30e19d8ae3"),
		[WrenfoldTopic.HowOldAreYou] = new("16950a74-d46a-41c6-9def-2bd713168c9c"),
		[WrenfoldTopic.Animals2] = new("d3c93047-eb41-48f1-9363-0df6a86c7f3e"),
		[WrenfoldTopic.Fruit1] = new("3efa2428-b3ce-4402-a262-404274a61e03"),
		[WrenfoldTopic.Things1] = new("b005c9e3-28e4-4940-9881-534ed4322f56"),
		[WrenfoldTopic.HowAreYou] = new("38f65faf-4126-4859-97ca-a8fc4ca3aba5"),
		[WrenfoldTopic.IntroToColours] = new("a760b473-b16f-4a24-b4ed-aa51a11d2dc5"),
		[WrenfoldTopic.BodyParts] = new("dd2de9a5-a7ff-4934-89d7-c3c14fbc7990"),
		[WrenfoldTopic.PartsOfTheFace] = new("e716e28a-a097-481d-82a6-9a04cc7c1a42"),
		[WrenfoldTopic.Vehicles] = new("9a0ccc1e-7bff-426c-b417-b5aa274f6197"),
		[WrenfoldTopic.Pets] = new("3dea0443-8450-4cd7-9d39-29a3979a9565"),
		[WrenfoldTopic.GardenAnimals] = new("ed67678a-4144-4864-b391-edae01f29c6a"),
		[WrenfoldTopic.IntroToPlurals] = new("505067a2-6a1f-4a07-878e-29218a84b8b3"),
		[WrenfoldTopic.Animals3] = new("2cc1e1e1-9386-4ca6-a976-9008deaa4d15"),
		[WrenfoldTopic.PeopleAndOtherBeings] = new("b6ffa6fb-2df7-40e0-b3e0-e45a3d9e7adb"),
		[WrenfoldTopic.Instructions1] = new("9d8eea5e-5829-474f-95a8-ab99a7983690"),
		[WrenfoldTopic.LetsMove] = new("00e53252-7343-4156-8c4f-3e4efa050cb1"),
		[WrenfoldTopic.SchoolItems] = new("96a3be0b-fc6e-4ead-aa7d-89ef44525368"),
		[WrenfoldTopic.IntroToYesNoQuestions] = new("66adb565-48c1-4e99-9f4e-341d03e26131"),
		[WrenfoldTopic.ColouredThings] = new("93950b41-d818-4c0b-9eed-77e712a4daeb"),
		[WrenfoldTopic.MusicalInstruments] = new("694b6ccf-6e95-471b-9438-0f7db4db3d20"),
		[WrenfoldTopic.RoomsInAHouse] = new("cfb87f55-9776-4df5-a230-32811a6e9fef"),
		[WrenfoldTopic.Furniture] = new("24a01aa7-3581-42b7-8356-a35beec6ae25"),
		[WrenfoldTopic.SubjectPronouns] = new("d0dbe5c4-4bab-4bce-815a-0ee912f85982"),
		[WrenfoldTopic.ThisAndThat] = new("fc2cb9fa-317d-49bc-9900-4dfc4717ad13"),
		[WrenfoldTopic.BasicDescriptions] = new("006d9ed1-d343-4357-b234-90f982091988"),
		[WrenfoldTopic.Clothes] = new("5d93c140-ed3c-4f77-b642-b2cfa3b58039"),
		[WrenfoldTopic.IntroToPresentContinuous] = new("8d06ab1c-879c-4f98-8c69-20a9116d9670"),
		[WrenfoldTopic.IntroToPossessiveAdjectives] = new("a73ebe14-7be2-4e07-b0b7-c958b6c9e25c"),
		[WrenfoldTopic.Fruit2] = new("f22556bb-3594-462b-bfbe-608e3415f305"),
		[WrenfoldTopic.Family] = new("34d04ee1-f889-4e32-b707-82b8c34a9858"),
		[WrenfoldTopic.TheseAndThose] = new("51500a96-8b11-49cb-92a9-33f2d71546ed"),
		[WrenfoldTopic.Toys] = new("7d3ff6c6-d740-42a1-be4f-59f12e192243"),
		[WrenfoldTopic.Shapes] = new("7e1d55cc-b98a-4afa-83ea-4ed9a7561d65"),
		[WrenfoldTopic.PresentContinuous2] = new("248df0c1-bc8a-4b3c-b6ca-99dfe091f113"),
		[WrenfoldTopic.Descriptions2] = new("facf4be0-510e-4037-a763-ec6360512f8c"),
		[WrenfoldTopic.Things2] = new("d47a267a-f3e8-4b52-bd87-1daed7c176cc"),
		[WrenfoldTopic.YesNoQuestionsWithAdjectives] = new("030419fe-0807-44f2-be7e-b680f71150f1"),
		[WrenfoldTopic.LetsCreate] = new("33841930-6ecd-415e-b9fe-e4a77e628899"),
		[WrenfoldTopic.Numbers13To20] = new("8a1da304-e390-4640-92e7-1d179d744b23"),
		[WrenfoldTopic.Instructions2] = new("143461b9-2b14-462b-98d1-0c57de041185"),
		[WrenfoldTopic.FoodAndDrink] = new("8e892328-6a8a-4d87-b62c-6d839f5ca197"),
		[WrenfoldTopic.YesNoQuestionsWithPresentContinuous] = new("60dae53a-f892-44d0-9373-cb28ebfce332"),
		[WrenfoldTopic.Weather] = new("8bf3e119-119b-4637-94fa-e3a7f94d3ee6"),
		[WrenfoldTopic.PlacesToGo] = new("7d0d0e70-4df6-499a-9146-adcaa1e2b9f3"),
		[WrenfoldTopic.TheBeach] = new("869d89ea-9724-4260-bf42-6fd0261267fe"),
		[WrenfoldTopic.SeaAnimals] = new("d3974596-8436-4645-87b7-7df59971a455"),
		[WrenfoldTopic.PlacesInTown] = new("c706c098-5806-4245-b8e0-5841bdf403cb"),
		[WrenfoldTopic.IntroToNegatives] = new("fa9669e0-a8ab-4b3e-b7ca-52af6aef8fd7"),
		[WrenfoldTopic.OurWorld1] = new("28bf29a9-f88e-4521-8b16-1efe2a9d04a9"),
		[WrenfoldTopic.PrepositionOfPlace] = new("f8da0f70-4558-4655-82a4-333f28ae9171"),
		[WrenfoldTopic.DoYouLike] = new("1933c650-ac3d-4f16-937e-d7d6e9f497ec"),
		[WrenfoldTopic.Sports] = new("f7b1b86c-5f7d-49cd-bbc9-fc0eb29cc665"),
		[WrenfoldTopic.LetsPlay] = new("de1b4708-77b2-4d3f-9850-fd79839e88a5"),
		[WrenfoldTopic.Vegetables] = new("a17c1592-9be7-4fd5-b9c1-79c0c3233383"),
		[WrenfoldTopic.Seasons] = new("72596114-907f-4671-a320-bca34dd6b9e8"),
		[WrenfoldTopic.WinterSports] = new("2d5b332c-85e2-4d90-b0e1-b0feb5caea88"),
	};
}
