// Namespaces such as Client.Localisation hide others of the same short name.
global using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;
global using CurriculumLanguage = Velmont.Curriculum.Data.Language;
global using Language = Tech.Localisation.Language;
global using TrackedLearningCategory = Velmont.Wrenfold.Shared.Learning.LearningCategory;
